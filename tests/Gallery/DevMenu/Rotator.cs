using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

sealed class Rotator : Component
{
    /// <summary>The rotation around the object's own axes, in degrees per second.</summary>
    public Vector3 speed;

    protected override void WhenUpdated() => Transform.LocalRotation *= Angles.ToRotation(speed * Clock.Delta);
}
