namespace Brakkel.Engine;

/// The pixels of all pictures and letters of the interface, packed into few textures.
public static class Atlas
{
    /// Pixels of the window for one layout unit. 0 without a window: then no picture is ever drawn.
    public static float Scale { get; set; }

    /// Rises whenever a picture has become ready or pictures and letters have changed their places.
    public static int Version { get; private set; }

    /// White all over, for plain areas; always ready.
    public static Texture Plain { get; } = new(1, 1, [255, 255, 255, 255]);

    /// Once a frame, on the main thread: takes over what the worker has drawn.
    public static void Update() { }

    internal static Texture? Wish(Sprite sprite) => null;
}
