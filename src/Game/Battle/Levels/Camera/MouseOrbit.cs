using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Turns its object around a target while the mouse button is held; the wheel brings it nearer. For looking at things closely.
public sealed class MouseOrbit : Component
{
    [Bound(Optional = true)] Transform? target;
    /// The mouse's speeds are for moves of this length, in pixels.
    const float Unit = 20;

    float distance = 5, xSpeed = 120, ySpeed = 120, yMinLimit = -20, yMaxLimit = 80, distanceMin = 0.5f, distanceMax = 15;
    /// Degrees, around the upright and up or down.
    float x, y;

    public Transform? Target { get => target; set => target = value; }

    protected override void WhenStarted() => (x, y) = (Transform.EulerAngles.Y, Transform.EulerAngles.X);

    protected override void WhenLateUpdated()
    {
        var pivot = target.Exists() ? target.Position : Vector3.Zero;
        if (Input.IsButtonHeld(0))
        {
            var moved = Input.PointerDelta / Unit;
            x += moved.X * xSpeed * distance * 0.02f;
            y = Math.Clamp(Wrap(y - moved.Y * ySpeed * 0.02f), yMinLimit, yMaxLimit);
        }
        distance = Math.Clamp(distance - 5 * Input.Wheel.Y, distanceMin, distanceMax);
        if (Physics.Linecast(pivot, Transform.Position, out var hit))
            distance -= hit.Distance;
        var rotation = Angles.ToRotation(y, x, 0);
        Transform.SetPositionAndRotation(pivot - Vector3.Transform(Vector3.UnitZ, rotation) * distance, rotation);
    }

    static float Wrap(float degrees) => degrees < -360 ? degrees + 360 : degrees > 360 ? degrees - 360 : degrees;
}
