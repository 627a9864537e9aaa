namespace Brakkel.Engine;

/// Comparing, rounding and smoothing of numbers, the way that the whole game does it.
public static class Numbers
{
    /// Floats that differ by no more than their own inexactness count as equal.
    public static bool Approximately(float a, float b) =>
        MathF.Abs(b - a) < Math.Max(1e-6f * Math.Max(MathF.Abs(a), MathF.Abs(b)), 8 * float.Epsilon);

    /// To the nearest whole number; halves go to the even one.
    public static int Round(float value) => (int)Math.Round((double)value, MidpointRounding.ToEven);
    public static int Round(double value) => (int)Math.Round(value, MidpointRounding.ToEven);
}
