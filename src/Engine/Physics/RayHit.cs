using System.Numerics;

namespace Brakkel.Engine;

/// What a cast met. A sphere or capsule that starts inside a collider has no point there: both vectors are zero.
public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);
