using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;

namespace Brakkel.Battle.Enemies;

/// <summary>The base class for tasks in which an enemy does something.</summary>
public abstract class EnemyAction : TreeTask
{
    protected SharedEnemyManagerClass EnemyManager = null!;

    protected EnemyManager Enemy => EnemyManager.Value;
    protected Transform Root => Enemy.Transform;
    protected EnemyMovementController MovementController => (EnemyMovementController)Enemy.MovementController;
    protected EnemyAttackController AttackController => (EnemyAttackController)Enemy.AttackController;
    protected Transform? Target => Enemy.EnemyTargetsController!.Target;

    /// <summary>Cleans up after a charge or its preparation was interrupted, because the enemy can't move or is dead.</summary>
    protected void BreakOff()
    {
        ChargeArrows.Clear(Enemy.SkinHandler);
        if (!Enemy.StatsHandler.IsDead)
            Enemy.AnimationsController.SetTriggerIdle();
    }

    protected static CharacterEvents CharacterEvents => ServicesHub.Instance.EventsService.CharacterEvents;
    protected static IVfxService VfxService => ServicesHub.Instance.VfxService;
}
