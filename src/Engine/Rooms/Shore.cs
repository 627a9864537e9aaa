using System.Numerics;

namespace Brakkel.Engine;

/// <summary>A piece of land seen from above, in the shape of a box with rounded corners.</summary>
readonly record struct Shore(Vector2 Middle, Vector2 Half, float Round)
{
    /// <summary>Returns the distance from a place to the land. It is -1 within the box, and 0 within its rounded edge.</summary>
    public float Distance(Vector2 place)
    {
        var away = Vector2.Abs(place - Middle) - Half;
        return away.X < 0 && away.Y < 0 ? -1 : MathF.Max(0, Vector2.Max(away, Vector2.Zero).Length() - Round);
    }
}
