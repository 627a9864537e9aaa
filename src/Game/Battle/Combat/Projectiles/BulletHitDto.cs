using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>A hit of a projectile on a part of the level.</summary>
public readonly record struct BulletHitDto(SceneObject CollisionGo, Vector3 Direction, Vector3 HitPoint, SceneObject BulletGo);
