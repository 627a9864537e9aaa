namespace Brakkel.Engine;

/// What a body may not do, along and around the axes of the world.
[Flags]
public enum FrozenAxes
{
    None = 0,
    PositionX = 1, PositionY = 2, PositionZ = 4, Position = 7,
    RotationX = 8, RotationY = 16, RotationZ = 32, Rotation = 56,
    All = 63,
}
