using System.Numerics;

namespace Brakkel.Battle.Combat;

/// One point of the way that a projectile has flown.
public readonly record struct BulletTrajectoryData(Vector3 Position, Vector3 Direction);
