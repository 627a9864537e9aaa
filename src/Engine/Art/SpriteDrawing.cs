namespace Brakkel.Engine;

/// <summary>The pixels of a picture at one size.</summary>
public sealed class SpriteDrawing
{
    internal readonly Sprite Sprite;
    /// <summary>The size in pixels.</summary>
    internal readonly int Width, Height;
    /// <summary>The value of <see cref="Atlas.Round"/> that tells for which window size this was drawn.</summary>
    internal readonly int Round;
    static readonly Rect whole = new(0, 0, 1, 1);

    internal SpriteDrawing(Sprite sprite, int width, int round)
    {
        (Sprite, Width, Round) = (sprite, width, round);
        Height = Math.Max(1, (int)MathF.Round(width * sprite.Size.Y / sprite.Size.X));
    }

    internal bool IsReady { get; private set; }

    public Texture Texture { get; private set; } = null!;
    /// <summary>The picture's place in the texture, from 0 to 1.</summary>
    public Rect Uv { get; private set; }

    internal void Place(Texture texture, Rect uv) => (Texture, Uv, IsReady) = (texture, uv, true);

    /// <summary>Frees the texture, unless other pictures share it.</summary>
    internal void Free()
    {
        if (IsReady && Uv == whole)
            Texture.Free();
    }
}
