namespace Modules.Platform;

/// Swipes from the screen's edge, on devices that keep them from the game. This one gives it all its touches.
public static class ZqSwipeHandlerManager
{
    public static void Update() { }
    public static string PopHistory() => "";
}
