/*
 * Stores a player's name and id, both empty until a derived class sets them, as LocalUserGpgs does
 * after sign-in.
 */
using Brakkel.Engine;
using Modules.Gpgs.Social;

namespace Modules.Gpgs;

public class UserProfileGpgs : IUserProfileGpgs
{
    public string userName { get; protected set; } = "";
    public string id { get; protected set; } = "";
    public bool isFriend => false;
    public UserState state => UserState.Online;
    public Texture? image => null;
}
