namespace Brakkel.Engine;

/// A picture of pixels for the graphics card: red, green, blue, alpha, with the colours multiplied by alpha; first row on top.
public sealed class Texture(int width, int height, byte[] pixels)
{
    public readonly int Width = width, Height = height;
    public readonly byte[] Pixels = pixels;

    /// Raise it after changing pixels; they are then sent again.
    public int Version { get; set; }

    /// The rows that have changed since they were last sent, for whoever sends them; at first all.
    public (int From, int To) Changed { get; private set; } = (0, height);

    /// After changing only some rows.
    public void Touch(int from, int to)
    {
        Changed = (Math.Min(Changed.From, from), Math.Max(Changed.To, to));
        Version++;
    }

    public void WhenSent() => Changed = (Height, 0);

    public bool IsFreed { get; private set; }
    public void Free() => IsFreed = true;
}
