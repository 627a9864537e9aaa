using System.Numerics;

namespace Brakkel.Engine;

/// Keys, mouse and fingers as they are in this frame. Places are pixels of the window, from its lower left.
/// A press reaches the interface before the frame's updates and streams, a release after them:
/// so whoever watches the fingers sees the one that is about to click, and never closes what the click opens.
public static class Input
{
    /// A held key begins to repeat after the first time, and does so again after each second one.
    const double RepeatDelay = 0.45, RepeatPace = 0.04;

    static readonly bool[] before = new bool[Enum.GetValues<Key>().Length], now = new bool[before.Length];
    static readonly List<Touch> touches = [];
    static Key repeating;
    static double repeatsAt;
    static bool escapeIsTaken;

    /// Filled by the window, or by a test.
    public static RawInput Raw { get; } = new();

    public static Vector2 PointerPosition { get; private set; }
    public static Vector2 PointerDelta { get; private set; }
    /// Notches since the last frame; up and right are positive.
    public static Vector2 Wheel { get; private set; }
    /// What was typed since the last frame.
    public static string Text { get; private set; } = "";

    /// Off, only the first finger counts.
    public static bool IsMultiTouchEnabled { get; set; } = true;

    /// Fingers on the window; one that is lifted in this frame is still among them. The mouse is finger 0.
    public static IReadOnlyList<Touch> Touches => touches;
    public static int TouchCount => touches.Count;

    public static bool IsHeld(Key key) => now[(int)key];
    public static bool IsPressed(Key key) => now[(int)key] && !before[(int)key];
    /// Pressed, or held for so long that it repeats.
    public static bool IsTyped(Key key) => IsPressed(key) || key == repeating && Clock.RealTime >= repeatsAt;

    /// Until the key is let go, nobody after the caller hears of it.
    public static void TakeEscape() => (escapeIsTaken, now[(int)Key.Escape]) = (true, false);

    /// Mouse buttons: 0 primary (and the first finger), 1 secondary, 2 middle.
    /// A button counts as held until its release has been delivered.
    public static bool IsButtonHeld(int button) => Pointing.IsHeld(button);
    public static bool IsButtonPressed(int button) => Pointing.IsPressed(button);

    /// The first thing in a frame.
    internal static void Step()
    {
        ReadKeys();
        var place = Flip(Raw.Pointer);
        (PointerDelta, PointerPosition) = (place - PointerPosition, place);
        (Wheel, Raw.Wheel) = (Raw.Wheel, default);
        Text = Raw.Text.Length == 0 ? "" : Raw.Text.ToString();
        Raw.Text.Clear();
        Pointing.Press();
        Pointing.List(touches);
    }

    /// After the frame's updates and streams.
    internal static void StepReleases() => Pointing.Release();

    /// From the upper left to the lower left.
    internal static Vector2 Flip(Vector2 place) => place with { Y = Application.ScreenSize.Height - place.Y };

    static void ReadKeys()
    {
        if (repeating != Key.None && Clock.RealTime >= repeatsAt)
            repeatsAt = Clock.RealTime + RepeatPace;
        for (int i = 1; i < now.Length; i++)
        {
            before[i] = now[i];
            now[i] = Raw[(Key)i] && !((Key)i == Key.Escape && TakesEscape());
            if (now[i] && !before[i])
                (repeating, repeatsAt) = ((Key)i, Clock.RealTime + RepeatDelay);
        }
        if (!now[(int)repeating])
            repeating = Key.None;
        escapeIsTaken &= Raw[Key.Escape];
    }

    /// A modal layer takes a press of Escape; until the key is let go, nobody else hears of it.
    static bool TakesEscape()
    {
        if (!before[(int)Key.Escape] && !escapeIsTaken && ModalLayer.Top is { } top)
        {
            escapeIsTaken = true;
            top.Escaped.Tell(default);
        }
        return escapeIsTaken;
    }

    internal static void Reset()
    {
        Raw.Clear();
        Array.Clear(before);
        Array.Clear(now);
        touches.Clear();
        (PointerPosition, PointerDelta, Wheel, Text, repeating) = (default, default, default, "", Key.None);
        (escapeIsTaken, IsMultiTouchEnabled) = (false, true);
        Pointing.Reset();
    }
}
