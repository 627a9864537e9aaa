using System.Numerics;

namespace Brakkel.Engine;

/// What happens to one finger or mouse button. The same record serves from press to release.
/// An empty one can stand for a release that nobody made.
public sealed class PointerEvent
{
    /// 0 is the first finger and the mouse.
    public int Finger { get; internal set; }
    /// 0 is the primary button; fingers have no other.
    public int Button { get; set; }

    /// Pixels of the window, from its lower left.
    public Vector2 Position { get; set; }
    public Vector2 PressPosition { get; set; }
    public Vector2 Delta { get; set; }
    public Vector2 Wheel { get; internal set; }

    /// What lies in front at this position; and what took the press, and the drag.
    public SceneObject? Hit { get; internal set; }
    public SceneObject? Pressed { get; internal set; }
    public SceneObject? Dragged { get; internal set; }
    public bool IsDragging { get; internal set; }
}
