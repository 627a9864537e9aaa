using Brakkel.Engine;

namespace Modules.Platform;

/// Which ways round the game may be shown when its screen is turned. It is made for the upright one.
public static class ScreenRotation
{
    public static bool ToPortrait { get; set; }
    public static bool ToPortraitUpsideDown { get; set; }
    public static bool ToLandscapeLeft { get; set; }
    public static bool ToLandscapeRight { get; set; }

    static ScreenRotation() => Reset();

    static void Reset()
    {
        (ToPortrait, ToPortraitUpsideDown, ToLandscapeLeft, ToLandscapeRight) = (true, false, false, false);
        StaticState.Register(Reset);
    }
}
