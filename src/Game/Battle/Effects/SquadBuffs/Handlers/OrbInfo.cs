using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// One orb of the ring, and whom it touches at present.
readonly record struct OrbInfo(SceneObject SceneObject, float CollisionRadius, List<Collider> Collisions);
