using System.Numerics;
using Brakkel.Engine;

namespace Modules.Tarnlet;

/// <summary>Rotates its object constantly.</summary>
public sealed class Rotator : Component
{
    /// <summary>The degrees per second around the object's own axes.</summary>
    Vector3 speed;

    protected override void WhenUpdated() => Transform.LocalRotation *= Angles.ToRotation(speed * Clock.Delta);
}
