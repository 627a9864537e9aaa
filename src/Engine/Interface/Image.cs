using System.Numerics;

namespace Brakkel.Engine;

public enum ImageKind { Simple, Sliced, Tiled, Filled }
public enum FillMethod { Horizontal, Vertical, Round }

/// A picture, or a plain area where it has none.
public sealed class Image : Graphic
{
    public Sprite? Sprite { get; set; }
    public ImageKind Kind { get; set; }

    /// How much of a filled image is seen, from 0 to 1, and from where it grows.
    public float FillAmount { get; set; } = 1;
    public FillMethod FillMethod { get; set; }
    /// From the right, from above, or against the clock.
    public bool FillsBackwards { get; set; }

    /// Keeps the picture's proportions inside the rectangle.
    public bool KeepsShape { get; set; }

    public override Vector2 PreferredSize => Sprite?.Size ?? Vector2.Zero;

    protected internal override void Draw(Brush brush)
    {
        if (Sprite is null)
            brush.Quad(Atlas.Plain, Rect.Rect, new(0, 0, 1, 1));
        else if (Sprite.Texture is { } texture)
            brush.Quad(texture, Rect.Rect, Sprite.Uv);
    }
}
