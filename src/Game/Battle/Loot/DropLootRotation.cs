using Brakkel.Engine;

namespace Brakkel.Battle.Loot;

/// Turns what lies around, so that it is seen.
public sealed class DropLootRotation : Component
{
    /// Degrees, sixty times a second.
    [Bound(Optional = true)] public float Speed = 1;

    protected override void WhenUpdated()
    {
        var angles = Transform.EulerAngles;
        Transform.EulerAngles = angles with { Y = angles.Y + Speed * 60 * Clock.Delta };
    }
}
