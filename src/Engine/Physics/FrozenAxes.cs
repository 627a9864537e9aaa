namespace Brakkel.Engine;

/// <summary>The world axes along which a body can't move, and around which it can't turn.</summary>
[Flags]
public enum FrozenAxes
{
    None = 0,
    PositionX = 1, PositionY = 2, PositionZ = 4, Position = 7,
    RotationX = 8, RotationY = 16, RotationZ = 32, Rotation = 56,
    All = 63,
}
