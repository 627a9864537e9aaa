using System.Numerics;
using Brakkel.Engine;

namespace Helpers;

/// <summary>Keeps the rotation of its object in the world constant, however the parents rotate.</summary>
public sealed class FixedRotationObject : Component
{
    /// <summary>The angles around x, y and z, in degrees.</summary>
    [Bound(Optional = true)] Vector3 rotation;

    protected override void WhenUpdated() => Transform.EulerAngles = rotation;
}
