using System.Numerics;

namespace Brakkel.Engine;

/// Turns a thing to a rotation, towards a point, or by so many degrees.
sealed class TurnTween : ShareTween
{
    readonly Transform thing;
    readonly bool isLocal;
    Quaternion from;

    public Quaternion To;
    public Vector3? Point, By;

    public TurnTween(Transform thing, double seconds, bool isLocal) : base(seconds) => (Target, this.thing, this.isLocal) = (thing, thing, isLocal);

    private protected override void Begin()
    {
        from = isLocal ? thing.LocalRotation : thing.Rotation;
        if (Point is { } point)
            To = point == thing.Position ? from : Angles.Look(point - thing.Position);
    }

    private protected override void Show(float share)
    {
        // A slerp takes the shortest way, and goes on in the same direction where an ease swings past its end.
        var rotation = By is { } degrees ? from * Angles.ToRotation(degrees * share) : Quaternion.Slerp(from, To, share);
        if (isLocal)
            thing.LocalRotation = rotation;
        else
            thing.Rotation = rotation;
    }
}
