using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// <summary>An orb that circles around the squad, and the colliders that it currently touches.</summary>
readonly record struct OrbInfo(SceneObject SceneObject, float CollisionRadius, List<Collider> Collisions);
