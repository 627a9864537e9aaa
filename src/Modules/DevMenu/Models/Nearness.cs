using System.Numerics;
using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>Compares vectors and colours. Those that differ by an invisible amount count as equal.</summary>
static class Nearness
{
    const float Least = 1e-10f;

    public static bool IsNear(this Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < Least;
    public static bool IsNear(this Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < Least;
    public static bool IsNear(this Color a, Color b) => Vector4.DistanceSquared(new(a.Rgb, a.A), new(b.Rgb, b.A)) < Least;
}
