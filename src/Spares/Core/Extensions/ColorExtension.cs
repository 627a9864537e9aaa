using Brakkel.Engine;

namespace Brakkel.Core;

/// <summary>Hue, saturation and brightness are those of the HSL colour model.</summary>
public static class ColorExtension
{
    public static Color RandomColor() => new(Luck.Value, Luck.Value, Luck.Value);

    public static Color Set(this Color c, float r, float g, float b, float a) => new(r, g, b, a);
    public static Color SetR(this Color c, float value) => c with { R = value };
    public static Color SetG(this Color c, float value) => c with { G = value };
    public static Color SetB(this Color c, float value) => c with { B = value };
    public static Color SetA(this Color c, float value) => c with { A = value };

    /// <summary>Makes the colour lighter or darker. Each channel stays between 0 and 1.</summary>
    public static Color Shift(this Color c, float shift) =>
        new(Math.Clamp(c.R + shift, 0, 1), Math.Clamp(c.G + shift, 0, 1), Math.Clamp(c.B + shift, 0, 1), c.A);

    public static float GetBrightness(this Color color) => (Most(color) + Least(color)) / 2;

    public static float GetSaturation(this Color color)
    {
        float most = Most(color), least = Least(color), sum = most + least;
        if (Numbers.Approximately(most, least))
            return 0;
        return (most - least) / (sum <= 1 ? sum : 2 - sum);
    }

    /// <summary>Returns the hue in degrees: 0 is red, 120 green, 240 blue. Grey has no hue, so the result is 0.</summary>
    public static float GetHue(this Color color)
    {
        var (r, g, b, _) = color;
        float most = Most(color), range = most - Least(color);
        if (Numbers.Approximately(range, 0) || Numbers.Approximately(most, Least(color)))
            return 0;
        float hue = 60 * (most == r ? (g - b) / range : most == g ? (b - r) / range + 2 : (r - g) / range + 4);
        return hue < 0 ? hue + 360 : hue;
    }

    /// <summary>Returns the colour as "#RRGGBBAA".</summary>
    public static string ToHex(this Color c) => ((Color32)c).ToHex();

    static float Most(Color c) => Math.Max(c.R, Math.Max(c.G, c.B));
    static float Least(Color c) => Math.Min(c.R, Math.Min(c.G, c.B));
}
