/*
 * Describes a player for display, without setters; ILocalUser adds the sign-in to it.
 */
using Brakkel.Engine;

namespace Modules.Gpgs.Social;

public interface IUserProfile
{
    string userName { get; }
    string id { get; }
    bool isFriend { get; }
    UserState state { get; }
    Texture? image { get; }
}
