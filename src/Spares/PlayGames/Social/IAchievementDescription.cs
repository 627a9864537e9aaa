/*
 * Gives the texts, picture and points for showing an achievement, all read-only; the picture may
 * be missing.
 */
using Brakkel.Engine;

namespace Modules.Gpgs.Social;

public interface IAchievementDescription
{
    string id { get; }
    string title { get; }
    Texture? image { get; }
    string achievedDescription { get; }
    string unachievedDescription { get; }
    bool hidden { get; }
    int points { get; }
}
