namespace Brakkel.Core;

public static class CubicFunction
{
    const float Third = MathF.Tau / 3;

    /// <summary>Returns the real roots of ax³ + bx² + cx + d. A double root is returned only once. `a` must not be 0.</summary>
    public static List<float> Solutions(float a, float b, float c, float d)
    {
        (b, c, d) = (b / a, c / a, d / a);
        float middle = -b / 3;
        float q = (b * b - 3 * c) / 9, r = (2 * b * b * b - 9 * b * c + 27 * d) / 54;
        float inside = r * r - q * q * q;
        if (inside < 0)
        {
            float size = -2 * MathF.Sqrt(q), angle = MathF.Acos(r / MathF.Sqrt(q * q * q)) / 3;
            return [size * MathF.Cos(angle) + middle, size * MathF.Cos(angle + Third) + middle, size * MathF.Cos(angle - Third) + middle];
        }
        float s = -MathF.CopySign(MathF.Cbrt(MathF.Abs(r) + MathF.Sqrt(inside)), r);
        float t = s == 0 ? 0 : q / s;
        return s != 0 && s == t ? [s + t + middle, middle - s] : [s + t + middle];
    }
}
