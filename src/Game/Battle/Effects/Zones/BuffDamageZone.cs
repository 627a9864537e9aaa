using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// <summary>A zone that deals damage. It is created by a projectile where it lands, or by a spell.</summary>
public class BuffDamageZone : BuffZone
{
    protected int damage;
    /// <summary>The mask of the layers that take damage.</summary>
    protected int layerDamage;
    protected PushParameters? pushParameters;
    /// <summary>Whether the zone lasts until its owner moves, and a while longer, instead of for a fixed time.</summary>
    bool shouldWaitMoveCharacter;
    float lifeTimeAfterMoving;
    bool isMoveChangeState;
    SceneObject? vfx;

    /// <summary>Starts a zone that was created by a character's projectile.</summary>
    public void Initialize(ICharacterManager characterManager, int damage, int layerDamage, BulletData bulletsData, bool isPlayerMoveStateWasChanged)
    {
        Initialize(characterManager, bulletsData.DamageZoneLifeTime);
        (pushParameters, shouldWaitMoveCharacter, lifeTimeAfterMoving) = (bulletsData.PushParameters, bulletsData.WaitToCharacterMoved, bulletsData.LifeTimeAfterMoving);
        isMoveChangeState = isPlayerMoveStateWasChanged || characterManager.MovementController.IsMoving;
        if (ServicesHub.Instance.LevelService.ActiveLevelController is { } level)
            vfx = ServicesHub.Instance.VfxService.PlayVFX(bulletsData.DamageZoneVfx, level.LevelChildContainer, Transform.Position, checkAll: true);
        Begin(damage, layerDamage);
    }

    /// <summary>Starts a zone that was created by a spell.</summary>
    public void Initialize(int damage, int layerDamage, float lifeTime)
    {
        Initialize(null, lifeTime);
        Begin(damage, layerDamage);
    }

    void Begin(int damage, int layer)
    {
        (this.damage, layerDamage) = (damage, Layers.Mask(layer) | Layers.Mask(LayerManager.NotReactOnPlayerPhysicsLayer));
        EndWithRoom();
        EndWithLevel();
        if (!shouldWaitMoveCharacter)
            CreateDestroyTimer(lifeTime);
        else if (isMoveChangeState)
            CreateDestroyTimer(lifeTimeAfterMoving);
        else
            EventsService.CharacterEvents.OnMovementStateChanged += OnMovementStateChanged;
        Activate();
    }

    void OnMovementStateChanged(object sender, bool isMoving)
    {
        if (sender != characterManager)
            return;
        EventsService.CharacterEvents.OnMovementStateChanged -= OnMovementStateChanged;
        CreateDestroyTimer(lifeTimeAfterMoving);
    }

    protected override void WhenDisabled()
    {
        EventsService.CharacterEvents.OnMovementStateChanged -= OnMovementStateChanged;
        ServicesHub.Instance.VfxService.Deactivate(vfx);
        vfx = null;
        DeActivate();
    }

    public virtual void Activate() { }
    public virtual void DeActivate() { }
}
