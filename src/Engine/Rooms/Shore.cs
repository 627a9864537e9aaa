using System.Numerics;

namespace Brakkel.Engine;

/// Land seen from above: a box with rounded corners.
readonly record struct Shore(Vector2 Middle, Vector2 Half, float Round)
{
    /// Below 0 on the land itself.
    public float Distance(Vector2 place)
    {
        var away = Vector2.Abs(place - Middle) - Half;
        return away.X < 0 && away.Y < 0 ? -1 : MathF.Max(0, Vector2.Max(away, Vector2.Zero).Length() - Round);
    }
}
