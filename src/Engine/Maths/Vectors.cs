using System.Numerics;

namespace Brakkel.Engine;

/// <summary>Helpers for directions and positions. They treat lengths below a hundred-thousandth as zero.</summary>
public static class Vectors
{
    /// <summary>Returns the direction with a length of 1, or zero when it is shorter than a hundred-thousandth.</summary>
    public static Vector3 Normalized(this Vector3 way) => way.Length() is > 1e-5f and var length ? way / length : Vector3.Zero;
    public static Vector2 Normalized(this Vector2 way) => way.Length() is > 1e-5f and var length ? way / length : Vector2.Zero;

    /// <summary>Whether two positions are less than a hundred-thousandth apart.</summary>
    public static bool IsAt(this Vector3 place, Vector3 other) => Vector3.DistanceSquared(place, other) < 1e-10f;
    public static bool IsAt(this Vector2 place, Vector2 other) => Vector2.DistanceSquared(place, other) < 1e-10f;

    /// <summary>Returns the position with its height (y) set to 0.</summary>
    public static Vector3 Flat(this Vector3 place) => new(place.X, 0, place.Z);

    /// <summary>Returns the direction turned around the vertical axis. Positive degrees turn it from ahead towards the right.</summary>
    public static Vector3 Turned(this Vector3 way, float degrees) => Vector3.Transform(way, Angles.ToRotation(0, degrees, 0));
}
