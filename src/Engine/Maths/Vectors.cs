using System.Numerics;

namespace Brakkel.Engine;

/// Ways and places, with the whole game's idea of what is nothing.
public static class Vectors
{
    /// Of length 1; what is shorter than a hundred-thousandth points nowhere and becomes zero.
    public static Vector3 Normalized(this Vector3 way) => way.Length() is > 1e-5f and var length ? way / length : Vector3.Zero;
    public static Vector2 Normalized(this Vector2 way) => way.Length() is > 1e-5f and var length ? way / length : Vector2.Zero;

    /// Two places are the same when less than a hundred-thousandth lies between them.
    public static bool IsAt(this Vector3 place, Vector3 other) => Vector3.DistanceSquared(place, other) < 1e-10f;
    public static bool IsAt(this Vector2 place, Vector2 other) => Vector2.DistanceSquared(place, other) < 1e-10f;

    /// Without its height.
    public static Vector3 Flat(this Vector3 place) => new(place.X, 0, place.Z);

    /// Turned around the upright by so many degrees, from ahead towards the right.
    public static Vector3 Turned(this Vector3 way, float degrees) => Vector3.Transform(way, Angles.ToRotation(0, degrees, 0));
}
