using System.Numerics;

namespace Brakkel.Engine;

/// <summary>A line through points of the world that the game sets, such as a beam or an aiming line.</summary>
public sealed class Line : Streak
{
    Vector3[] points = new Vector3[2];

    /// <summary>The number of points. New points are at the origin until they are set.</summary>
    public int PointCount
    {
        get => count;
        set
        {
            if (value > points.Length)
                Array.Resize(ref points, value);
            if (value > count)
                Array.Clear(points, count, value - count);
            count = value;
        }
    }
    int count = 2;

    public Vector3 this[int index]
    {
        get => Way[index];
        set
        {
            ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, count);
            points[index] = value;
        }
    }

    public void Set(params ReadOnlySpan<Vector3> way)
    {
        PointCount = way.Length;
        way.CopyTo(points);
    }

    internal override ReadOnlySpan<Vector3> Way => points.AsSpan(0, count);
}
