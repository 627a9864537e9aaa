using SkiaSharp;

namespace Brakkel.Engine;

/// Pictures of single letters and of their outlines, white, drawn when first shown and kept in the atlas.
static class Letters
{
    /// What one picture shows; measures in quarters of a pixel, so that nearly equal ones are the same.
    public readonly record struct Look(Typeface Face, int Character, int Size, int Stroke, int Drop, int Shift);

    /// Where the picture is, and where its corner lies from the letter's foot, in pixels.
    public readonly record struct Picture(Rect Uv, int X, int Y, int Width, int Height);

    static readonly Dictionary<Look, Picture> pictures = [];
    static AtlasPage? page;
    static Shelves room = null!;
    static bool isFull;

    public static Texture Texture => page?.Texture ?? Atlas.Plain;

    /// Rises when all pictures have gone and texts have to ask for them anew.
    public static int Round { get; private set; }

    public static void Use(AtlasPage page, Shelves room)
    {
        (Letters.page, Letters.room) = (page, room);
        Clear();
    }

    /// A page full of letters starts afresh with those that are still shown; never while a frame is drawn.
    public static void Update()
    {
        if (isFull)
            Clear();
    }

    static void Clear()
    {
        pictures.Clear();
        room.Clear();
        isFull = false;
        Round++;
    }

    /// Without a size for what shows nothing, a space for instance.
    public static Picture Get(Look look)
    {
        if (pictures.TryGetValue(look, out var known))
            return known;
        var drawn = Draw(look);
        if (!isFull)
            pictures[look] = drawn;
        return drawn;
    }

    static unsafe Picture Draw(Look look)
    {
        float size = look.Size / 4f, stroke = look.Stroke / 4f, drop = look.Drop / 4f;
        var outline = look.Face[look.Character].Outline;
        if (page is null || outline.IsEmpty)
            return default;
        var box = outline.TightBounds;
        float edge = stroke / 2 + 1;
        int left = (int)MathF.Floor(box.Left * size - edge), top = (int)MathF.Floor(box.Top * size - edge);
        int width = (int)MathF.Ceiling(box.Right * size + edge + 1) - left, height = (int)MathF.Ceiling(box.Bottom * size + edge + drop) - top;

        var pixels = new byte[width * height * 4];
        fixed (byte* start = pixels)
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start, width * 4);
            using var paint = new SKPaint
            {
                IsAntialias = true,
                Color = SKColors.White,
                Style = stroke > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
                StrokeWidth = stroke / size,
                StrokeJoin = SKStrokeJoin.Round,
            };
            // The outline sinks in steps, which together give the letters thickness.
            for (float down = drop; down >= 0; down -= 1)
            {
                surface.Canvas.SetMatrix(SKMatrix.CreateScaleTranslation(size, size, look.Shift / 4f - left, down - top));
                surface.Canvas.DrawPath(outline, paint);
            }
        }
        if (page.Add(room, pixels, width, height) is { } uv)
            return new(uv, left, top, width, height);
        isFull = true;
        return default;
    }
}
