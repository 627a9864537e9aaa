using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// Sits above a character's figure and says how it falls. The figure's limbs get their bodies and joints when it is made.
public sealed class RagdollInfo : Component
{
    public bool BodyRagdollOnKill = true;
    /// Bones that nothing ties to the rest when it falls.
    public string[] ComesOff = [];
    /// They belong to the living character.
    public Collider[] InGameColliders = [];
    /// A death blow strikes one of these.
    public RigidBody[] BodiesToApplyForce = [];
    public bool ThrowWeapon = true;
    public SceneObject? Weapon;
    public float RandomTorque = 50000;

    /// By the figure's bone; those that carry others come first. Each figure takes those that it has.
    Dictionary<string, RagdollLimb> limbs = [];

    protected override void WhenCreated()
    {
        if (this.GetComponentInChildren<FigureRenderer>(includeInactive: true) is not { Model: { } model } figure)
            return;
        if (!Weapon.Exists() && model.Limbs.Contains(FigureModel.WeaponLimb))
            Weapon = figure.Limb(FigureModel.WeaponLimb).SceneObject;
        if (!BodyRagdollOnKill)
            return;
        var bodies = new Dictionary<string, RigidBody>();
        foreach (var (bone, limb) in limbs)
            if (model.Limbs.Contains(bone))
            {
                var part = figure.Limb(bone).SceneObject;
                part.Layer = LayerManager.MainColliderDeathLayer;
                bodies[bone] = limb.AddTo(part, model.Size, ComesOff.Contains(bone) ? null : CarrierOf(bone));
            }
        if (BodiesToApplyForce.Length == 0)
            BodiesToApplyForce = [.. bodies.Where(b => limbs[b.Key].TakesForce && !ComesOff.Contains(b.Key)).Select(b => b.Value)];

        RigidBody? CarrierOf(string bone)
        {
            var rig = model.Rig;
            for (int at = rig.Parents[rig[bone]]; at >= 0; at = rig.Parents[at])
                if (bodies.TryGetValue(rig.Bones[at], out var carrier))
                    return carrier;
            return null;
        }
    }
}
