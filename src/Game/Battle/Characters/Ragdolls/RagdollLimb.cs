using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>One limb of a ragdoll, measured on a figure of size 1.</summary>
public sealed class RagdollLimb
{
    public float Mass = 1;
    public float Radius = 0.1f;
    /// <summary>The end of the limb's centre line, relative to its joint.</summary>
    public Vector3 End;
    /// <summary>How far the limb can turn to either side, in degrees: around its own length, back and forth, and sideways.</summary>
    public float Twist = 20, Swing = 60, Sway = 40;
    public bool TakesForce;

    public RigidBody AddTo(SceneObject limb, float size, RigidBody? carrier)
    {
        var capsule = limb.AddComponent<CapsuleCollider>();
        int along = MathF.Abs(End.Z) > MathF.Abs(End.Y) ? 2 : 1;
        (capsule.Radius, capsule.Height, capsule.Direction, capsule.Center) = (Radius * size, (End.Length() + 2 * Radius) * size, along, End / 2 * size);
        var body = limb.AddComponent<RigidBody>();
        body.Mass = Mass;
        if (carrier is null)
            return body;
        var joint = limb.AddComponent<CharacterJoint>();
        (joint.ConnectedBody, joint.Axis, joint.SwingAxis) = (carrier, along == 2 ? Vector3.UnitZ : Vector3.UnitY, Vector3.UnitX);
        (joint.LowTwistLimit, joint.HighTwistLimit, joint.Swing1Limit, joint.Swing2Limit) = (new(-Twist), new(Twist), new(Swing), new(Sway));
        return body;
    }
}
