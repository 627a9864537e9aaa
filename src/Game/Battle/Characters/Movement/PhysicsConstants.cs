using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

public static class PhysicsConstants
{
    /// Of every character's body: it never topples by itself.
    public const FrozenAxes DefaultBodyConstraints = FrozenAxes.Rotation;
    /// Whoever is deeper has fallen out of the room, and is put back.
    public const float MinimumCharacterY = -5;
}
