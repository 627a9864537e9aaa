using System.Numerics;

namespace Brakkel.Engine;

/// A window onto content that is moved by finger, wheel or bar.
public sealed class ScrollList : Component
{
    public RectTransform? Content { get; set; }
    /// Null for its own rectangle.
    public RectTransform? Viewport { get; set; }
    public ScrollBar? HorizontalBar { get; set; }
    public ScrollBar? VerticalBar { get; set; }
    public bool IsHorizontal { get; set; }
    public bool IsVertical { get; set; } = true;
    /// Whether it may be pulled past its ends and springs back.
    public bool Overshoots { get; set; } = true;
    public bool HasInertia { get; set; } = true;
    /// How much of its speed is left after a second.
    public float Glide { get; set; } = 0.135f;
    /// Layout units for a notch of the wheel.
    public float WheelStep { get; set; } = 120;

    /// Layout units in a second.
    public Vector2 Velocity { get; set; }
    /// 0 is left and bottom, 1 is right and top.
    public Vector2 NormalizedPosition { get; set; }
    public float VerticalNormalizedPosition { get; set; }
    public float HorizontalNormalizedPosition { get; set; }
    /// With the normalized position.
    public Listeners<Vector2> Changed { get; } = new();
}
