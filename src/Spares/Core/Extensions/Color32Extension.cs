using Brakkel.Engine;

namespace Brakkel.Core;

public static class Color32Extension
{
    public static Color32 RandomColor() => new((byte)Luck.Range(0, 256), (byte)Luck.Range(0, 256), (byte)Luck.Range(0, 256));

    public static Color32 Set(this Color32 c, byte r, byte g, byte b, byte a) => new(r, g, b, a);
    public static Color32 SetR(this Color32 c, byte value) => c with { R = value };
    public static Color32 SetG(this Color32 c, byte value) => c with { G = value };
    public static Color32 SetB(this Color32 c, byte value) => c with { B = value };
    public static Color32 SetA(this Color32 c, byte value) => c with { A = value };

    /// <summary>Returns the colour as 0xAARRGGBB.</summary>
    public static uint ToUInt(this Color32 color) => (uint)(color.A << 24 | color.R << 16 | color.G << 8 | color.B);
    public static int ToInt(this Color32 color) => (int)color.ToUInt();
    public static Color32 ToColor32(this uint color) => new((byte)(color >> 16), (byte)(color >> 8), (byte)color, (byte)(color >> 24));
    public static Color32 ToColor32(this int color) => ((uint)color).ToColor32();

    /// <summary>Makes the colour lighter. It can't be made darker.</summary>
    public static Color32 Shift(this Color32 c, byte shift) =>
        new((byte)Math.Min(c.R + shift, 255), (byte)Math.Min(c.G + shift, 255), (byte)Math.Min(c.B + shift, 255), c.A);

    public static float GetBrightness(this Color32 color) => ((Color)color).GetBrightness();
    public static float GetHue(this Color32 color) => ((Color)color).GetHue();
    public static float GetSaturation(this Color32 color) => ((Color)color).GetSaturation();

    /// <summary>Returns the colour as "#RRGGBBAA".</summary>
    public static string ToHex(this Color32 c) => $"#{c.R:X2}{c.G:X2}{c.B:X2}{c.A:X2}";
}
