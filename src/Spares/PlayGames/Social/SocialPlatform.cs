using Brakkel.Engine;

namespace Modules.Gpgs.Social;

public static class SocialPlatform
{
    static ISocialPlatform? active;

    /// <summary>The platform that the game uses, or null until one has been activated.</summary>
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
