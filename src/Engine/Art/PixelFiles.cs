using SkiaSharp;

namespace Brakkel.Engine;

/// <summary>Reads pixel images such as PNG files. The game's own art consists of vector graphics: see <see cref="Sprite"/>.</summary>
public static class PixelFiles
{
    /// <summary>Returns null when the file isn't an image.</summary>
    public static Texture? Read(string path)
    {
        using var file = SKCodec.Create(path);
        if (file is null)
            return null;
        var layout = new SKImageInfo(file.Info.Width, file.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        return file.GetPixels(layout, out byte[] pixels) == SKCodecResult.Success ? new(layout.Width, layout.Height, pixels) : null;
    }
}
