using System.Numerics;

namespace Brakkel.Engine;

/// A picture of the interface: `Assets.Load<Sprite>("Art/icon/heart")`. Its size is known at once;
/// its pixels are drawn by a worker, and again when the window has got another size.
public sealed class Sprite
{
    internal Sprite(string path, Vector2 size, Margins? slices) => (Path, Size, Slices) = (path, size, slices);

    /// Its resource path.
    public string Path { get; }

    /// In layout units: one is a pixel of a window of 1080x1920.
    public Vector2 Size { get; }

    /// What keeps its size when the picture is stretched as nine slices; null where it is always drawn whole.
    public Margins? Slices { get; }

    /// Null until the pixels are there. Asking for it puts the picture at the head of the worker's queue.
    public Texture? Texture => texture ?? Atlas.Wish(this);
    internal Texture? texture;

    /// Its place in the texture, from 0 to 1. It changes with <see cref="Atlas.Version"/>.
    public Rect Uv { get; internal set; }

    public override string ToString() => Path;
}
