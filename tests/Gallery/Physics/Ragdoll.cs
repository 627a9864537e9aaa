using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Makes a figure go limp: its limbs become bodies that are connected by joints.</summary>
static class Ragdoll
{
    /// <summary>For each limb, its bone, the bone that it is joined to, its radius, the position of its far end, and its mass.</summary>
    static readonly (string Bone, string On, float Radius, Vector3 End, float Mass)[] limbs =
    [
        ("hips", "", 0.16f, new(0, 0.05f, 0), 3),
        ("chest", "hips", 0.2f, new(0, 0.2f, 0), 3),
        ("head", "chest", 0.24f, new(0, 0.22f, 0), 2),
        ("armL", "chest", 0.08f, new(-0.1f, -0.22f, 0), 1),
        ("armR", "chest", 0.08f, new(0.1f, -0.22f, 0), 1),
        ("legL", "hips", 0.1f, new(0, -0.2f, 0), 1),
        ("legR", "hips", 0.1f, new(0, -0.2f, 0), 1),
    ];

    /// <summary>Makes the figure go limp, and returns the body that can be thrown.</summary>
    public static RigidBody Fall(FigureRenderer figure)
    {
        var bodies = new Dictionary<string, RigidBody>();
        float size = figure.Model!.Size;
        foreach (var (bone, on, radius, end, mass) in limbs)
        {
            var limb = figure.Limb(bone).SceneObject;
            limb.Layer = Layers.Number("MainColliderDeath");
            var capsule = limb.AddComponent<CapsuleCollider>();
            (capsule.Radius, capsule.Height, capsule.Center) = (radius * size, (end.Length() + 2 * radius) * size, end / 2 * size);
            var body = limb.AddComponent<RigidBody>();
            (body.Mass, body.AngularDrag) = (mass, 1.5f);
            bodies[bone] = body;
            if (on.Length == 0)
                continue;
            var joint = limb.AddComponent<CharacterJoint>();
            joint.ConnectedBody = bodies[on];
            (joint.Axis, joint.SwingAxis) = (Vector3.UnitY, Vector3.UnitX);
            bool isStiff = bone is "chest" or "head";
            (joint.LowTwistLimit, joint.HighTwistLimit) = (new(-20), new(20));
            (joint.Swing1Limit, joint.Swing2Limit) = (new(isStiff ? 25 : 80), new(isStiff ? 20 : 45));
        }
        return bodies["chest"];
    }
}
