namespace Brakkel.Engine;

/// <summary>Compares and rounds numbers in the one way that the whole game uses.</summary>
public static class Numbers
{
    /// <summary>Whether two numbers are equal apart from rounding errors.</summary>
    public static bool Approximately(float a, float b) =>
        MathF.Abs(b - a) < Math.Max(1e-6f * Math.Max(MathF.Abs(a), MathF.Abs(b)), 8 * float.Epsilon);

    /// <summary>Rounds to the nearest whole number. Halves are rounded to the nearest even one.</summary>
    public static int Round(float value) => (int)Math.Round((double)value, MidpointRounding.ToEven);
    public static int Round(double value) => (int)Math.Round(value, MidpointRounding.ToEven);
}
