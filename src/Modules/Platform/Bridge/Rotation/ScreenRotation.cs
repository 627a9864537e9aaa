using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>The orientations that the game may take when the screen is rotated. By default only portrait, for which the game is made.</summary>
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
