using System.Numerics;

namespace Brakkel.Engine;

/// The place of an interface element: a rectangle hung into its parent's. X is right, Y up.
/// Anchors are points of the parent's rectangle, from 0,0 (lower left) to 1,1; the element's own edges keep their distance to them.
/// The local position follows from all this; setting it moves the anchored position.
public class RectTransform : Transform
{
    /// A new active object of the interface, in the middle of its parent.
    public static RectTransform New(string name, Transform? parent = null)
    {
        var made = Scenery.SleepingRect(name);
        Scenery.Place(made, parent);
        return (RectTransform)made.Transform;
    }

    Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f), anchoredPosition, sizeDelta = new(100);
    float depth;
    Vector2 size;
    int sizeMoves = -1;

    public Vector2 AnchorMin { get => anchorMin; set => Change(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Change(ref anchorMax, value); }

    /// The point of the own rectangle that is placed, and around which it turns and grows.
    public Vector2 Pivot { get => pivot; set => Change(ref pivot, value); }

    /// From the anchors' point to the pivot.
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Change(ref anchoredPosition, value); }

    /// How much larger than the anchors' rectangle the element is; its size when they are one point.
    public Vector2 SizeDelta { get => sizeDelta; set => Change(ref sizeDelta, value); }

    /// From the lower left anchor to the lower left corner.
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var change = value - OffsetMin;
            sizeDelta -= change;
            anchoredPosition += change * (Vector2.One - pivot);
            Moved();
        }
    }

    /// From the upper right anchor to the upper right corner.
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var change = value - OffsetMax;
            sizeDelta += change;
            anchoredPosition += change * pivot;
            Moved();
        }
    }

    /// The size in its own units, whatever the anchors are. Setting it keeps the pivot's place.
    public Vector2 Size
    {
        get
        {
            _ = World; // settles the parents, so that Moves tells whether anything has changed
            if (sizeMoves != Moves)
            {
                size = ParentRect.Size * (anchorMax - anchorMin) + sizeDelta;
                sizeMoves = Moves;
            }
            return size;
        }
        set => SizeDelta = value - ParentRect.Size * (anchorMax - anchorMin);
    }

    /// In its own space, where the pivot is 0,0.
    public Rect Rect
    {
        get
        {
            var own = Size;
            return new(-own.X * pivot.X, -own.Y * pivot.Y, own.X, own.Y);
        }
    }

    public override Vector3 LocalPosition
    {
        get => new(AnchorPoint + anchoredPosition, depth);
        set
        {
            depth = value.Z;
            anchoredPosition = new Vector2(value.X, value.Y) - AnchorPoint;
            Moved();
        }
    }

    /// A place of the window, in pixels from its lower left, in this element's space. Null when it is seen from its edge.
    public Vector2? FromWindow(Vector2 position) =>
        Planes.ToLocal(position, World, this.GetComponentInParent<Canvas>(includeInactive: true) is { Root.IsInWorld: true } ? Planes.WorldToWindow() : null);

    /// Both anchors on the parent's corners, and no distance to them.
    public void Fill()
    {
        (anchorMin, anchorMax, sizeDelta, anchoredPosition) = (Vector2.Zero, Vector2.One, Vector2.Zero, Vector2.Zero);
        Moved();
    }

    /// Lower left, upper left, upper right, lower right.
    public void GetWorldCorners(Span<Vector3> corners)
    {
        var own = Rect;
        var world = World;
        corners[0] = Vector3.Transform(new Vector3(own.X, own.Y, 0), world);
        corners[1] = Vector3.Transform(new Vector3(own.X, own.Y + own.Height, 0), world);
        corners[2] = Vector3.Transform(new Vector3(own.X + own.Width, own.Y + own.Height, 0), world);
        corners[3] = Vector3.Transform(new Vector3(own.X + own.Width, own.Y, 0), world);
    }

    Rect ParentRect => Parent is RectTransform above ? above.Rect : default;

    Vector2 AnchorPoint
    {
        get
        {
            var around = ParentRect;
            return around.Min + around.Size * (anchorMin + (anchorMax - anchorMin) * pivot);
        }
    }

    void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        Moved();
    }
}
