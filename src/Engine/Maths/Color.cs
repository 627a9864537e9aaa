using System.Globalization;
using System.Numerics;

namespace Brakkel.Engine;

/// <summary>A colour whose red, green, blue and alpha values go from 0 to 1.</summary>
public record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0);

    public readonly Vector3 Rgb => new(R, G, B);

    public static Color Lerp(Color a, Color b, float share)
    {
        share = Math.Clamp(share, 0, 1);
        return new(a.R + (b.R - a.R) * share, a.G + (b.G - a.G) * share, a.B + (b.B - a.B) * share, a.A + (b.A - a.A) * share);
    }

    /// <summary>Reads a colour written as "#RRGGBB" or "#RRGGBBAA". The # can be left out.</summary>
    public static Color Parse(string text) => Color32.Parse(text);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
}

/// <summary>A colour whose red, green, blue and alpha values are bytes, from 0 to 255.</summary>
public record struct Color32(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Color32 White = new(255, 255, 255), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0);

    public static Color32 Parse(string text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"'{text}' is no colour: write #RRGGBB or #RRGGBBAA.");

    public static bool TryParse(string text, out Color32 color)
    {
        string digits = text.TrimStart('#');
        bool isColor = uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint value) && digits.Length is 6 or 8;
        if (digits.Length == 6)
            value = value << 8 | 0xFF;
        color = new((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
        return isColor;
    }

    public static implicit operator Color(Color32 c) => new(c.R / 255f, c.G / 255f, c.B / 255f, c.A / 255f);
    public static implicit operator Color32(Color c) => new(Byte(c.R), Byte(c.G), Byte(c.B), Byte(c.A));

    static byte Byte(float value) => (byte)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}
