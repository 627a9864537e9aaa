using System.Numerics;
using Brakkel.Engine;

namespace Helpers;

/// Keeps its object turned the same way in the world, however its parents turn.
public sealed class FixedRotationObject : Component
{
    /// Degrees around x, y and z.
    [Bound(Optional = true)] Vector3 rotation;

    protected override void WhenUpdated() => Transform.EulerAngles = rotation;
}
