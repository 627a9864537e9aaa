using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

/// A hand that points at something on the screen, and follows it.
public class HandIndicatorController : Component
{
    const int SideOffset = 60;
    const float secondsToLockHide = 0.5f;

    /// Taps by itself; an event of its clip is <see cref="OnHandAnimation"/>. Bound so that no template forgets it.
#pragma warning disable CS0169 // only the template's check asks for it
    [Bound] Animator? animator;
#pragma warning restore CS0169
    SceneObject? targetObj, punchTarget;
    HandIndicatorDirection direction;
    Vector2 targetPosition;
    RectTransform handTransform = null!, canvasTransform = null!;
    double hideLockTime = double.NegativeInfinity;

    /// What is punched jumps at each tap.
    public void AttachTo(SceneObject targetObj, HandIndicatorDirection direction, Canvas canvas, SceneObject? punchTarget)
    {
        (this.targetObj, this.direction, this.punchTarget) = (targetObj, direction, punchTarget);
        (handTransform, canvasTransform) = ((RectTransform)Transform, (RectTransform)canvas.Transform);
        handTransform.LocalEulerAngles = new(0, 0, Turn(direction));
        targetPosition = new(float.NaN);
        Follow();
    }

    public void Show() => SceneObject.IsActive = true;
    public bool IsShowed() => SceneObject.IsActive;

    public void Hide()
    {
        if (Clock.RealTime < hideLockTime + secondsToLockHide)
            return;
        if (punchTarget.Exists())
            Rest(punchTarget.Transform);
        SceneObject.IsActive = false;
    }

    /// For a hand that is shown by the very touch that would hide it.
    public void TemporaryLockHide() => hideLockTime = Clock.RealTime;

    public void OnHandAnimation() => Punch();

    void Punch()
    {
        if (punchTarget.Exists())
            punchTarget.Transform.PunchTransform(0.05f, 0.5f);
    }

    static void Rest(Transform thing)
    {
        Tweens.Kill(thing);
        thing.LocalScale = Vector3.One;
    }

    protected override void WhenUpdated() => Follow();

    void Follow()
    {
        if (!targetObj.Exists())
            return;
        var target = (RectTransform)targetObj.Transform;
        var centre = target.TransformBoundsTo(canvasTransform).Center - canvasTransform.Rect.Center;
        if (Vector2.DistanceSquared(centre, targetPosition) < 1e-4f)
            return;
        targetPosition = centre;
        handTransform.AnchoredPosition = centre + Side(direction) * (target.Size / 2 + new Vector2(SideOffset));
    }

    /// Unturned it points to the left.
    static float Turn(HandIndicatorDirection direction) => direction is > HandIndicatorDirection.None and <= HandIndicatorDirection.NorthWest
        ? -90 - 45 * ((int)direction - 1) is var turn && turn < -180 ? turn + 360 : turn
        : throw new ArgumentOutOfRangeException(nameof(direction), direction, "A hand points somewhere.");

    static Vector2 Side(HandIndicatorDirection direction) => direction switch
    {
        HandIndicatorDirection.North => new(0, -1),
        HandIndicatorDirection.NorthEast => new(-1, -1),
        HandIndicatorDirection.East => new(-1, 0),
        HandIndicatorDirection.SouthEast => new(-1, 1),
        HandIndicatorDirection.South => new(0, 1),
        HandIndicatorDirection.SouthWest => new(1, 1),
        HandIndicatorDirection.West => new(1, 0),
        _ => new(1, -1),
    };
}
