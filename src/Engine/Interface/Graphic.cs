using System.Numerics;

namespace Brakkel.Engine;

/// Everything of the interface that is drawn, or that catches the pointer.
public abstract class Graphic : Component
{
    public Color Color { get; set; } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color with { A = value };
    }

    /// Whether the pointer stops here; otherwise it goes through to what lies behind.
    public bool CatchesPointer { get; set; } = true;

    public PictureTone Tone { get; set; } = PictureTone.Plain;

    /// Without colour, only light and dark.
    public bool IsGray { get => Tone == PictureTone.Gray; set => Tone = value ? PictureTone.Gray : PictureTone.Plain; }

    /// Brightens what lies behind it.
    public bool IsAdditive { get; set; }

    public RectTransform Rect => (RectTransform)Transform;

    /// The transform's moves when it was last drawn.
    internal int DrawnMoves = -1;

    /// The room that it would like to have, in layout units. The height may depend on the width that it has got.
    public virtual Vector2 PreferredSize => Vector2.Zero;

    /// Called in every frame in which it can be seen.
    protected internal abstract void Draw(Brush brush);

    /// Whether a point of its rectangle, in its own space, belongs to it.
    protected internal virtual bool Covers(Vector2 point) => true;
}
