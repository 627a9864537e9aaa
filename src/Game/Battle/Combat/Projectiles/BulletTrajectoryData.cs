using System.Numerics;

namespace Brakkel.Battle.Combat;

/// <summary>One point of the path that a projectile has flown, and its direction there.</summary>
public readonly record struct BulletTrajectoryData(Vector3 Position, Vector3 Direction);
