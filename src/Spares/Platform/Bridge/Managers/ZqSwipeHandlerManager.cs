namespace Modules.Platform;

/// <summary>
/// Provides swipes from the edge of the screen on devices that don't pass them to the game. Not needed on a desktop, which passes all touches.
/// </summary>
public static class ZqSwipeHandlerManager
{
    public static void Update() { }
    public static string PopHistory() => "";
}
