namespace Brakkel.Core;

public static class NumericExtension
{
    public static T Clamp<T>(this T value, T min, T max) where T : IComparable<T> =>
        value.CompareTo(min) < 0 ? min : value.CompareTo(max) <= 0 ? value : max;

    /// <summary>Cuts the number off after `tail` decimal places, without rounding.</summary>
    public static float Cut(this float value, int tail)
    {
        float scale = MathF.Pow(10, tail);
        return MathF.Truncate(value * scale) / scale;
    }

    public static bool IsEven(this int value) => (value & 1) == 0;
    public static bool IsOdd(this int value) => (value & 1) != 0;
}
