namespace Brakkel.Engine;

/// A picture of pixels for the graphics card: red, green, blue, alpha, with the colours multiplied by alpha; first row on top.
public sealed class Texture(int width, int height, byte[] pixels)
{
    public readonly int Width = width, Height = height;
    public readonly byte[] Pixels = pixels;

    /// Raise it after changing pixels; they are then sent again.
    public int Version { get; set; }

    public bool IsFreed { get; private set; }
    public void Free() => IsFreed = true;
}
