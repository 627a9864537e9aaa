using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Moves, and also attacks while moving if CanAttackWhileMoving is set.</summary>
public sealed class EnemyMovement : EnemyStateFinish
{
    BtStateMovement StateMovement = null!;
    bool CanAttackWhileMoving;
    SharedFloat AttackTimer = null!;

    AttackPace pace;

    protected override void WhenStarted()
    {
        base.WhenStarted();
        if (CanAttackWhileMoving)
        {
            AttackController.SetAttackTarget(Target);
            AttackController.SetAttackingFromBehavior(true);
        }
        StartMoving(StateMovement);
        pace.Update(AttackController.GetAttackTime);
    }

    protected override TreeStatus Tick()
    {
        // On its way into the picture, the enemy doesn't attack yet, because heroes couldn't answer.
        if (CanAttackWhileMoving && pace.IsReady(AttackTimer, Enemy.EnemyInfo) && (!MovementController.IsMoving || Camera.Shows(Root.Position)))
        {
            AttackController.StartAttackAfterHitEventAnimation(attackWithOutCheckAttackConditions: false);
            pace.Restart(AttackTimer, AttackController.GetAttackTime);
        }
        return base.Tick();
    }

    protected override void WhenEnded()
    {
        base.WhenEnded();
        if (CanAttackWhileMoving)
            AttackController.SetAttackingFromBehavior(false);
        MovementController.SetMovementSkill(null);
    }
}
