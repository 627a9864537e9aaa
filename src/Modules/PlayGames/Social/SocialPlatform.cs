using Brakkel.Engine;

namespace Modules.Gpgs.Social;

public static class SocialPlatform
{
    static ISocialPlatform? active;

    /// The one that the game uses; null until one has made itself that.
    public static ISocialPlatform? Active
    {
        get => active;
        set
        {
            StaticState.Register(static () => active = null);
            active = value;
        }
    }
}
