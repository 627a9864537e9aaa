using System.Numerics;

namespace Modules.General.HelperClasses;

/// <summary>Calculates points on curves. The methods for whole curves leave out the start point and include the end point.</summary>
public static class Bezier
{
    public static Vector3 GetLinearPoint(Vector3 start, Vector3 end, float t) => start + (end - start) * t;

    public static Vector3 GetQuadraticPoint(Vector3 start, Vector3 end, Vector3 pivot, float t)
    {
        float u = 1 - t;
        return start * (u * u) + pivot * (2 * u * t) + end * (t * t);
    }

    public static Vector3 GetCubicPoint(Vector3 start, Vector3 end, Vector3 pivot1, Vector3 pivot2, float t)
    {
        float u = 1 - t;
        return start * (u * u * u) + pivot1 * (3 * u * u * t) + pivot2 * (3 * u * t * t) + end * (t * t * t);
    }

    public static Vector3[] GetLinearCurve(Vector3 start, Vector3 end, int pointsCount) =>
        Curve(pointsCount, t => GetLinearPoint(start, end, t));

    public static Vector3[] GetQuadraticCurve(Vector3 start, Vector3 end, Vector3 pivot, int pointsCount) =>
        Curve(pointsCount, t => GetQuadraticPoint(start, end, pivot, t));

    /// <summary>
    /// Returns a curve that bends sideways in the x-y plane. Its control point is moved by `curviness` times half the distance; 0 is straight.
    /// </summary>
    public static Vector3[] GetQuadraticCurve(Vector3 start, Vector3 end, float curviness, int pointsCount)
    {
        var middle = (start + end) / 2;
        float x = middle.X - end.X, y = middle.Y - end.Y, half = MathF.Sqrt(x * x + y * y);
        if (curviness == 0 || half == 0)
            return GetLinearCurve(start, end, pointsCount);
        float k = Vector3.Distance(start, end) * 0.5f * curviness / half;
        return GetQuadraticCurve(start, end, new Vector3(middle.X - y * k, middle.Y + x * k, 0), pointsCount);
    }

    public static Vector3[] GetCubicCurve(Vector3 start, Vector3 end, Vector3 pivot1, Vector3 pivot2, int points) =>
        Vector3.DistanceSquared(pivot1, pivot2) < 1e-10f
            ? GetQuadraticCurve(start, end, pivot1, points)
            : Curve(points, t => GetCubicPoint(start, end, pivot1, pivot2, t));

    static Vector3[] Curve(int count, Func<float, Vector3> point)
    {
        var points = new Vector3[count];
        for (int i = 0; i < count; i++)
            points[i] = point((i + 1f) / count);
        return points;
    }
}
