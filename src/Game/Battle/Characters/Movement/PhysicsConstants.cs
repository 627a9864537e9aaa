using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

public static class PhysicsConstants
{
    /// <summary>The frozen axes of every living character's body, so that it doesn't fall over.</summary>
    public const FrozenAxes DefaultBodyConstraints = FrozenAxes.Rotation;
    /// <summary>A character below this height has fallen out of the room and is put back on the ground.</summary>
    public const float MinimumCharacterY = -5;
}
