using System.Numerics;

namespace Brakkel.Engine;

/// Keys, mouse and fingers as they are in this frame. Places are pixels of the window, from its lower left.
/// A press is delivered to the interface before the frame's updates, a release after them:
/// so streams see the finger that is about to click, and never close what the click opens.
public static class Input
{
    static readonly bool[] before = new bool[Enum.GetValues<Key>().Length], now = new bool[before.Length];
    static readonly List<Touch> touches = [];

    /// Filled by the window, or by a test.
    public static RawInput Raw { get; } = new();

    public static Vector2 PointerPosition { get; private set; }
    public static Vector2 PointerDelta { get; private set; }
    public static Vector2 Wheel { get; private set; }

    /// Fingers on the window; one that has been lifted in this frame is still among them.
    public static IReadOnlyList<Touch> Touches => touches;
    public static int TouchCount => touches.Count;

    public static bool IsHeld(Key key) => now[(int)key];
    public static bool IsPressed(Key key) => now[(int)key] && !before[(int)key];
    public static bool IsReleased(Key key) => !now[(int)key] && before[(int)key];

    internal static void Reset()
    {
        Raw.Clear();
        Array.Clear(before);
        Array.Clear(now);
        touches.Clear();
        (PointerPosition, PointerDelta, Wheel) = (default, default, default);
    }
}
