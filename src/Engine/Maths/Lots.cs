using System.Numerics;

namespace Brakkel.Engine;

/// <summary>A random number generator that gives the same sequence for the same seed.</summary>
public sealed class Lots(long seed)
{
    ulong state = (ulong)seed;

    public void Seed(long seed) => state = (ulong)seed;

    ulong Next()
    {
        ulong z = state += 0x9E3779B97F4A7C15;
        z = (z ^ z >> 30) * 0xBF58476D1CE4E5B9;
        z = (z ^ z >> 27) * 0x94D049BB133111EB;
        return z ^ z >> 31;
    }

    /// <summary>A new random number from 0 to 1, both included.</summary>
    public float Value => (Next() >> 40) / (float)0xFFFFFF;

    /// <summary>Returns a random number between the two, both included.</summary>
    public float Range(float from, float to)
    {
        float value = Value;
        return from * (1 - value) + to * value;
    }

    /// <summary>Returns a random whole number from `from` up to but not including `to`, or `from` when that range is empty.</summary>
    public int Range(int from, int to) => to <= from ? from : (int)(from + (long)((Next() >> 32) * (ulong)((long)to - from) >> 32));

    /// <summary>A random point in the circle of radius 1. All points are equally likely.</summary>
    public Vector2 InsideUnitCircle
    {
        get
        {
            float radius = MathF.Sqrt(Value), angle = Value * MathF.Tau;
            return new(radius * MathF.Cos(angle), radius * MathF.Sin(angle));
        }
    }

    public Vector3 InsideUnitSphere => OnUnitSphere * MathF.Cbrt(Value);

    public Vector3 OnUnitSphere
    {
        get
        {
            float y = Range(-1f, 1f), angle = Value * MathF.Tau, radius = MathF.Sqrt(1 - y * y);
            return new(radius * MathF.Cos(angle), y, radius * MathF.Sin(angle));
        }
    }

    /// <summary>A random rotation. All rotations are equally likely.</summary>
    public Quaternion Rotation
    {
        get
        {
            float share = Value, a = Value * MathF.Tau, b = Value * MathF.Tau;
            float first = MathF.Sqrt(1 - share), second = MathF.Sqrt(share);
            return new(first * MathF.Sin(a), first * MathF.Cos(a), second * MathF.Sin(b), second * MathF.Cos(b));
        }
    }
}
