using System.Numerics;

namespace Brakkel.Battle.Levels;

/// <summary>A box whose sides are parallel to the axes.</summary>
public readonly record struct RoomBounds(Vector3 Min, Vector3 Max)
{
    public Vector3 Center => (Min + Max) / 2;
    public Vector3 Size => Max - Min;

    public RoomBounds Including(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));
}
