using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

sealed class Rotator : Component
{
    /// Degrees a second, around its own axes.
    public Vector3 speed;

    protected override void WhenUpdated() => Transform.LocalRotation *= Angles.ToRotation(speed * Clock.Delta);
}
