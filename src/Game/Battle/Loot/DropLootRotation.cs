using Brakkel.Engine;

namespace Brakkel.Battle.Loot;

/// <summary>Rotates a dropped item, so that the player notices it.</summary>
public sealed class DropLootRotation : Component
{
    /// <summary>The speed of the rotation, in degrees per sixtieth of a second.</summary>
    [Bound(Optional = true)] public float Speed = 1;

    protected override void WhenUpdated()
    {
        var angles = Transform.EulerAngles;
        Transform.EulerAngles = angles with { Y = angles.Y + Speed * 60 * Clock.Delta };
    }
}
