namespace Brakkel.Engine;

/// Continues the outermost colours of a picture that is narrower or lower than its rectangle, behind the picture itself.
sealed class PictureEdges : Graphic
{
    /// Share of the picture from whose edge the colours are taken.
    const float Inset = 0.006f;

    public Image Picture = null!;

    protected internal override void Draw(Brush brush)
    {
        if (Picture.Sprite is not { } sprite)
            return;
        var rect = Rect.Rect;
        float scale = Math.Min(rect.Width / sprite.Size.X, rect.Height / sprite.Size.Y);
        float width = sprite.Size.X * scale, height = sprite.Size.Y * scale;
        float spareX = (rect.Width - width) / 2, spareY = (rect.Height - height) / 2;
        if (spareX < 0.5f && spareY < 0.5f || sprite.For(width) is not { } drawn)
            return;
        var uv = drawn.Uv;
        float left = uv.X + uv.Width * Inset, right = uv.X + uv.Width * (1 - Inset), top = uv.Y + uv.Height * Inset, bottom = uv.Y + uv.Height * (1 - Inset);
        if (spareX >= 0.5f)
        {
            // A little further in than the picture's edge, which is soft.
            brush.Quad(drawn.Texture, rect with { Width = spareX + 1 }, new(left, uv.Y, 0, uv.Height));
            brush.Quad(drawn.Texture, rect with { X = rect.X + rect.Width - spareX - 1, Width = spareX + 1 }, new(right, uv.Y, 0, uv.Height));
        }
        else
        {
            brush.Quad(drawn.Texture, rect with { Height = spareY + 1 }, new(uv.X, bottom, uv.Width, 0));
            brush.Quad(drawn.Texture, rect with { Y = rect.Y + rect.Height - spareY - 1, Height = spareY + 1 }, new(uv.X, top, uv.Width, 0));
        }
    }
}
