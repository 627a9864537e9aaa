using System.Numerics;
using System.Text;

namespace Brakkel.Engine;

/// What the machine's devices say right now. The window fills <see cref="Input.Raw"/> once a frame, before <see cref="GameLoop.Step"/>;
/// text and wheel are used up by the frame, the rest stays until it is changed.
public sealed class RawInput
{
    readonly bool[] keys = new bool[Enum.GetValues<Key>().Length];

    /// In pixels of the window, from its upper left. It may lie outside.
    public Vector2 Pointer;
    public bool IsPrimaryHeld, IsSecondaryHeld, IsMiddleHeld;
    /// Notches; up and right are positive.
    public Vector2 Wheel;

    /// What was typed since the last frame, as the keyboard's language has it.
    public readonly StringBuilder Text = new();

    /// The places of further fingers on the window beside the first, which is the pointer.
    public readonly List<Vector2> MoreFingers = [];

    public bool this[Key key]
    {
        get => keys[(int)key];
        set => keys[(int)key] = value;
    }

    internal void Clear()
    {
        Array.Clear(keys);
        (Pointer, Wheel, IsPrimaryHeld, IsSecondaryHeld, IsMiddleHeld) = (default, default, false, false, false);
        Text.Clear();
        MoreFingers.Clear();
    }
}
