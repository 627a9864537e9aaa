using System.Numerics;

namespace Brakkel.Engine;

/// <summary>An element that is visible in this frame, with everything that its parents contribute.</summary>
struct Shown
{
    public Graphic Graphic;
    /// <summary>The area to which the element is clipped, in window pixels from the upper left corner.</summary>
    public Rect Cut;
    public float Alpha, Sunk;
    /// <summary>The number of pixels per layout unit of its canvas.</summary>
    public float Scale;
    public bool IsSwitchedOff, CatchesPointer;
    /// <summary>The matrix from the world to window pixels, for a canvas that stands in the world; null otherwise.</summary>
    public Matrix4x4? ToWindow;
}
