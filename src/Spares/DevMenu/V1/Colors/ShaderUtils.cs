using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public static class ShaderUtils
{
    /// <summary>Creates a texture that shows the gradient from left to right.</summary>
    public static Texture GenerateTextureFromGradient(Gradient gradient, int width, int height)
    {
        byte[] pixels = new byte[width * height * 4];
        for (int x = 0; x < width; x++)
        {
            var color = gradient.Evaluate((float)x / width);
            Color32 shown = new Color(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
            for (int at = x * 4; at < pixels.Length; at += width * 4)
                (pixels[at], pixels[at + 1], pixels[at + 2], pixels[at + 3]) = (shown.R, shown.G, shown.B, shown.A);
        }
        return new(width, height, pixels);
    }
}
