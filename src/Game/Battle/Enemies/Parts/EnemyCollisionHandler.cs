using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Modules.General;
using R3;

namespace Brakkel.Battle.Enemies;

/// <summary>Handles the collisions of a ramming enemy. It is active from the end of the enemy's preparation until its state is over.</summary>
public sealed class EnemyCollisionHandler : Component
{
    ICharacterManager characterManager = null!;
    IAttackController attackController = null!;
    CapsuleCollider? wallCollider;
    float? wallColliderRadius, playerColliderRadius;
    float savedColliderRadius;
    bool wasTrigger;
    bool endStateOnCollision, damagePlayer;
    bool active, isOverkillStarted;

    static CharacterEvents Events => ServicesHub.Instance.EventsService.CharacterEvents;

    /// <summary>Without a radius for walls, the enemy runs through everything. Without a radius for players, it doesn't notice the squad.</summary>
    public void Initialize(ICharacterManager character, IAttackController attack, bool endStateOnCollision, float? wallColliderRadius, float? playerColliderRadius,
        bool damagePlayer, float windUpTime)
    {
        (characterManager, attackController, this.endStateOnCollision, this.damagePlayer) = (character, attack, endStateOnCollision, damagePlayer);
        (this.wallColliderRadius, this.playerColliderRadius) = (wallColliderRadius, playerColliderRadius);
        wallCollider = this.GetComponentInChildren<CapsuleCollider>();
        if (wallCollider.Exists())
            (wasTrigger, savedColliderRadius) = (wallCollider.IsTrigger, wallCollider.Radius);
        if (Numbers.Approximately(windUpTime, 0))
            TurnOn();
        else
            Scheduler.Instance.CallMethodWithDelay(this, TurnOn, windUpTime);
        Events.CharacterOverkillStarted.Where(c => c == characterManager).Subscribe(_ =>
        {
            isOverkillStarted = true;
            Finish();
        }).AddTo(this);
        Events.OnStateFinished += OnStateFinished;
    }

    void TurnOn()
    {
        if (!this.Exists() || isOverkillStarted || !wallCollider.Exists())
            return;
        wallCollider.IsTrigger = wallColliderRadius is null;
        wallCollider.Radius = wallColliderRadius ?? wallCollider.Radius;
        active = true;
    }

    protected override void WhenStepped()
    {
        if (!active || playerColliderRadius is not { } reach)
            return;
        if ((ServicesHub.Instance.HeroesGroupService.AveragePosition - Transform.Position).Length() > reach)
            return;
        Events.CollideWithObstacle(characterManager, damagePlayer);
        active &= !endStateOnCollision;
    }

    protected override void WhenCollisionEntered(Collision collision)
    {
        if (!active)
            return;
        var other = collision.Other.SceneObject;
        if (other.GetComponentInParent<ICharacterManager>() is { } character)
        {
            bool isCritical = false;
            int damage = character.IsHero ? attackController.CalculateDamage(out isCritical, character) : 0;
            var push = (attackController.GetAttackSkill() as BullRamAttackSkill)?.PushParameters;
            var way = (character.Root.Transform.Position - Transform.Position).Flat().Normalized();
            Events.DamageCharacter(new(characterManager, character, damage, isCritical, way, push, other, DamageType.None, isImpaled: false));
        }
        if (other.Layer == LayerManager.HighObstacleLayer || other.Layer == LayerManager.LowObstacleLayer)
            Events.CollideWithObstacle(characterManager, withPlayer: false);
    }

    void OnStateFinished(ICharacterManager character)
    {
        if (character == characterManager)
            Finish();
    }

    void Finish()
    {
        if (wallCollider.Exists())
            (wallCollider.IsTrigger, wallCollider.Radius) = (wasTrigger, savedColliderRadius);
        Events.OnStateFinished -= OnStateFinished;
        active = false;
    }

    protected override void WhenDestroyed()
    {
        Events.OnStateFinished -= OnStateFinished;
        Scheduler.InstanceIfExist?.UnscheduleAllMethodForTarget(this);
    }
}
