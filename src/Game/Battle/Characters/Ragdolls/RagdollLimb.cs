using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// One limb of a limp body, for a figure of size 1.
public sealed class RagdollLimb
{
    public float Mass = 1;
    public float Radius = 0.1f;
    /// Where its middle line ends, as seen from the joint.
    public Vector3 End;
    /// Degrees to either side: around its own length, to and fro, and sideways.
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
