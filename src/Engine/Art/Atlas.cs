using System.Numerics;

namespace Brakkel.Engine;

/// The pixels of all pictures and letters of the interface, packed into few textures.
/// They are drawn for the window as it is, and anew when it has got another size.
public static class Atlas
{
    /// Larger pictures have a texture of their own.
    const int LargestShared = 512 * 512;
    /// Seconds without a change after which the window counts as having its new size.
    const double Settling = 0.25;
    /// Seconds after which pixels for the former size go, even if nobody has asked for new ones.
    const double Keeping = 5;

    static readonly List<(AtlasPage Page, Shelves Room)> pages = [];
    /// Those for another size of the window, as long as they may still be shown.
    static readonly List<(AtlasPage Page, Shelves Room)> former = [];
    static readonly HashSet<Sprite> shown = [];
    static ArtWorker? worker;
    static (int Width, int Height) window;
    static double settled;
    static float scale;

    /// Pixels of the window for one layout unit, for which pictures and letters are drawn now.
    /// 0 until an interface is drawn: without a window nothing needs pixels.
    public static float Scale => scale;

    /// Rises whenever pictures or letters have changed their places or have become ready.
    public static int Version { get; private set; }

    /// Rises when the window has got another size.
    internal static int Round { get; private set; }

    /// White all over, for plain areas.
    public static Texture Plain { get; } = new(1, 1, [255, 255, 255, 255]);

    /// The same white among letters and pictures, so that the painter need not change textures for it.
    public static (Texture Texture, Vector2 Uv) SharedPlain { get; private set; } = (Plain, new(0.5f));

    /// For the start of the program: makes ready for drawing while the window opens, and keeps the first pictures
    /// in a folder, so that they need not be drawn at the next start.
    public static void Prepare(string cacheFolder) => worker ??= new ArtWorker(cacheFolder);

    /// Called before an interface is drawn: takes over what the worker has drawn, and follows the size of the window.
    public static void Update()
    {
        if (Application.ScreenSize != window && Application.ScreenSize is { Width: > 0, Height: > 0 } size)
            (window, settled) = (size, scale == 0 ? Clock.RealTime : Clock.RealTime + Settling);
        if (window.Width > 0 && Clock.RealTime >= settled)
            Fit(Math.Min(window.Width / 1080f, window.Height / 1920f));
        if (former.Count > 0 && Clock.RealTime > settled + Keeping)
        {
            foreach (var sprite in shown)
                sprite.ForgetFormer();
            Free(former);
        }
        while (worker is not null && worker.Done.TryDequeue(out var done))
            Take(done.Drawing, done.Pixels);
        Letters.Update();
    }

    static void Fit(float wanted)
    {
        if (wanted == scale)
            return;
        if (scale == 0)
            StaticState.Register(Reset);
        scale = wanted;
        Round++;
        Version++;
        former.AddRange(pages);
        pages.Clear();
        var page = new AtlasPage(PageSize);
        // Letters and pictures share the first page, so that a screen is drawn in few goes.
        int lettersEnd = PageSize * 2 / 5;
        Letters.Use(page, new Shelves(PageSize, 0, lettersEnd));
        var room = new Shelves(PageSize, lettersEnd, PageSize);
        pages.Add((page, room));
        var white = page.Add(room, [.. Enumerable.Repeat((byte)255, 4 * 4 * 4)], 4, 4)!.Value;
        SharedPlain = (page.Texture, white.Center);
    }

    static int PageSize => scale <= 0.7f ? 2048 : 4096;
    /// Nearly everything that a screen shows fits into the first page.
    static int LaterPageSize => PageSize / 2;

    /// The picture is taken over at the beginning of a later frame.
    internal static void Draw(SpriteDrawing drawing)
    {
        worker ??= new ArtWorker();
        shown.Add(drawing.Sprite);
        worker.Draw(drawing);
    }

    /// Pictures that have been asked for are still missing.
    public static bool IsDrawing => worker is { IsBusy: true };

    /// Set by whoever opens a whole page: the window keeps its last picture until all of the new one's are there.
    public static bool IsAwaited { get; set; }

    /// Waits until all pictures that have been asked for are drawn; the next frame shows them. For pictures of the program.
    public static void Complete()
    {
        while (IsDrawing)
            Thread.Sleep(1);
    }

    static void Take(SpriteDrawing drawing, byte[] pixels)
    {
        if (drawing.Round != Round)
            return;
        var (width, height) = (drawing.Width, drawing.Height);
        if (width * height > LargestShared || Math.Max(width, height) > LaterPageSize - 2 * AtlasPage.Gap)
            drawing.Place(new Texture(width, height, pixels), new(0, 0, 1, 1));
        else
        {
            var (texture, uv) = Pack(pixels, width, height);
            drawing.Place(texture, uv);
        }
        drawing.Sprite.ForgetFormer();
        Version++;
    }

    static (Texture, Rect) Pack(byte[] pixels, int width, int height)
    {
        foreach (var (page, room) in pages)
            if (page.Add(room, pixels, width, height) is { } uv)
                return (page.Texture, uv);
        var next = (Page: new AtlasPage(LaterPageSize), Room: new Shelves(LaterPageSize, 0, LaterPageSize));
        pages.Add(next);
        return (next.Page.Texture, next.Page.Add(next.Room, pixels, width, height)!.Value);
    }

    static void Free(List<(AtlasPage Page, Shelves Room)> gone)
    {
        foreach (var (page, _) in gone)
            page.Texture.Free();
        gone.Clear();
    }

    static void Reset()
    {
        foreach (var sprite in shown)
            sprite.ForgetAll();
        shown.Clear();
        Free(pages);
        Free(former);
        SharedPlain = (Plain, new(0.5f));
        (window, scale, settled, IsAwaited) = (default, 0, 0, false);
        Round++;
    }
}
