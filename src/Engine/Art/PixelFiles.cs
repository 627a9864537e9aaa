using SkiaSharp;

namespace Brakkel.Engine;

/// Pictures that come as pixels, such as PNG files. The game's own art is drawn from lines: see <see cref="Sprite"/>.
public static class PixelFiles
{
    /// Null for a file that is no picture.
    public static Texture? Read(string path)
    {
        using var file = SKCodec.Create(path);
        if (file is null)
            return null;
        var layout = new SKImageInfo(file.Info.Width, file.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        return file.GetPixels(layout, out byte[] pixels) == SKCodecResult.Success ? new(layout.Width, layout.Height, pixels) : null;
    }
}
