using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>Describes the ragdoll of the figure below this object. Gives the figure's limbs their bodies and joints when it is created.</summary>
public sealed class RagdollInfo : Component
{
    public bool BodyRagdollOnKill = true;
    /// <summary>The bones that come off when the character falls.</summary>
    public string[] ComesOff = [];
    /// <summary>The colliders of the living character. They are switched off when it falls.</summary>
    public Collider[] InGameColliders = [];
    /// <summary>The limbs of which one, chosen at random, receives the push of the lethal hit.</summary>
    public RigidBody[] BodiesToApplyForce = [];
    public bool ThrowWeapon = true;
    public SceneObject? Weapon;
    public float RandomTorque = 50000;

    /// <summary>The limbs by the name of their bone, each after the limb that carries it. Limbs that the figure doesn't have are ignored.</summary>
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
