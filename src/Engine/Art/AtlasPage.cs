namespace Brakkel.Engine;

/// <summary>One large texture that many pictures share, so that they can be drawn in one call.</summary>
sealed class AtlasPage(int size)
{
    /// <summary>The empty pixels around each picture, which prevent neighbours from showing at its edges.</summary>
    public const int Gap = 1;

    public readonly Texture Texture = new(size, size);

    /// <summary>Writes pixels (four bytes each) into the page. Returns their place from 0 to 1, or null when there is no room.</summary>
    public Rect? Add(Shelves room, ReadOnlySpan<byte> pixels, int width, int height)
    {
        int wide = width + 2 * Gap, tall = height + 2 * Gap;
        if (!room.TryTake(wide, tall, out int x, out int y))
            return null;
        var framed = new byte[wide * tall * 4];
        for (int row = 0; row < height; row++)
            pixels.Slice(row * width * 4, width * 4).CopyTo(framed.AsSpan(((row + Gap) * wide + Gap) * 4));
        Texture.Write(new(x, y, wide, tall, framed));
        float unit = 1f / size;
        return new((x + Gap) * unit, (y + Gap) * unit, width * unit, height * unit);
    }
}
