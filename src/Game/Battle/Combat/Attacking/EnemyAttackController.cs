using Brakkel.Battle.Characters;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tools.DevMenu;

namespace Brakkel.Battle.Combat;

/// An enemy's timer only says that he could attack; the tasks of his behaviour tree have timers of their own and do it.
public sealed class EnemyAttackController : AttackControllerBase
{
    [Bound(Optional = true)] bool canAttackWhileMoving;
    EnemyInfo enemyInfo = null!;
    EnemyManager enemyManager = null!;
    bool isMoving;
    /// The developer menu lets nobody attack.
    bool isNullTarget;

    public EnemyInfo EnemyInfo => enemyInfo;

    public override void Initialize(IStatsHandler statsHandler, ICharacterManager characterManager, ISkinHandler skinHandler, IAttackSkill attackSkill, CharacterInfo info)
    {
        base.Initialize(statsHandler, characterManager, skinHandler, attackSkill, info);
        (enemyInfo, enemyManager) = ((EnemyInfo)info, (EnemyManager)characterManager);
    }

    protected override void WhenEnabled()
    {
        var cheats = ServicesHub.Instance.UaService.Cheats;
        cheats.OnUpdated += FollowCheats;
        FollowCheats(cheats);
    }

    protected override void WhenDisabled() => ServicesHub.Instance.UaService.Cheats.OnUpdated -= FollowCheats;
    void FollowCheats(IUaCheats cheats) => isNullTarget = cheats.IsNullTargetEnemies;

    protected override void OnMoveStateChanged() => isMoving = moving;

    protected override void WhenStepped()
    {
        if (!enemyManager.Exists() || enemyManager.BehaviorSkillController.HasSkill)
            return;
        currentAttackTimer -= Clock.Step;
        if (IsAttackBlocked || (isMoving && !canAttackWhileMoving) || currentAttackTimer > 0)
            return;
        eventsService.CharacterEvents.StartAttack(characterManager);
        currentAttackTimer = GetAttackTime;
    }

    /// Attacks with the animation's blow; or at once, whatever stands against it.
    public void StartAttackAfterHitEventAnimation(bool attackWithOutCheckAttackConditions)
    {
        if (isNullTarget)
            return;
        eventsService.CharacterEvents.StartAttack(characterManager);
        if (attackWithOutCheckAttackConditions)
        {
            isAttackBlocked = false;
            Attack();
        }
        else
            eventsService.CharacterEvents.FinishAttackTimer(characterManager, attack ??= Attack, AttackSpeed, customAttackTrigger);
    }
}
