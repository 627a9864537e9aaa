using System.Numerics;
using Brakkel.Engine;

namespace Modules.Tarnlet;

/// Turns its object for as long as it is there.
public sealed class Rotator : Component
{
    /// Degrees a second around its own axes.
    Vector3 speed;

    protected override void WhenUpdated() => Transform.LocalRotation *= Angles.ToRotation(speed * Clock.Delta);
}
