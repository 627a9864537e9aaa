using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// Vanishes at a hero's first touch, which gives the whole squad its buff.
public sealed class SquadBuffAttackSpeedZone : BuffZone
{
    string destroyVfx = "";

    public override void Initialize(ICharacterManager? characterManager, float lifeTime)
    {
        base.Initialize(characterManager, lifeTime);
        CreateDestroyTimer(lifeTime);
        EndWithRoom();
    }

    protected override void WhenTriggerEntered(Collider other)
    {
        if (other.SceneObject.Layer != LayerManager.PlayerLayer)
            return;
        if (buff is null)
        {
            Log.Error("Argument exception. No buff for AttackSpeedBuffZone");
            return;
        }
        if (other.GetComponentInParent<ICharacterManager>() is not { IsHero: true })
            return;
        // Whose death has brought it may be long gone.
        ServicesHub.Instance.VfxService.PlayVFX(destroyVfx, Transform.Parent, Transform.Position, checkAll: true);
        EventsService.SquadBuffEvents.ApplyZoneBuff();
        Scenery.Destroy(SceneObject);
    }
}
