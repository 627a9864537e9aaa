using System.Numerics;

namespace Brakkel.Engine;

/// An element as it is seen in this frame, with what its parents add.
struct Shown
{
    public Graphic Graphic;
    /// In pixels of the window, from the upper left.
    public Rect Cut;
    public float Alpha, Sunk;
    /// Pixels for one layout unit of its canvas.
    public float Scale;
    public bool IsSwitchedOff, CatchesPointer;
    /// From the world to pixels, for a canvas that stands in the world.
    public Matrix4x4? ToWindow;
}
