using System.Numerics;
using Brakkel.Engine;

namespace Modules.Platform;

public static class SplashHelperUtility
{
    /// Types: 0 at its own size, made smaller where the screen is; 1 as large as the screen allows; 2 over the whole screen.
    public static Vector2 CalculateSplashSize(Vector2 size, int splashType)
    {
        float width = size.X / Application.ScreenSize.Width, height = size.Y / Application.ScreenSize.Height;
        return size / splashType switch
        {
            0 => Math.Max(1, Math.Max(width, height)),
            1 => Math.Max(width, height),
            2 => Math.Min(width, height),
            _ => throw new NotImplementedException($"Splash type with value {splashType} not implemented!"),
        };
    }
}
