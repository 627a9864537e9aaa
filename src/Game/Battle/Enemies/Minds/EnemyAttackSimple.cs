using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Attacks if a hero is close enough. The task never waits, so that the tree can run other tasks at the same time.</summary>
public sealed class EnemyAttackSimple : EnemyAction
{
    SharedFloat AttackTimer = null!;
    float AttackRadius;
    bool UseCustomAttackTime;
    float CustomAttackTime;

    /// <summary>The seconds that must have passed since the last attack. 0 in the task's first run, so that the enemy can attack at once.</summary>
    float attackTime;
    bool firstAttack = true;

    protected override void WhenStarted()
    {
        AttackController.SetAttackTarget(Target);
        AttackController.SetAttackingFromBehavior(true);
        SetAttackTime();
    }

    void SetAttackTime()
    {
        if (!firstAttack)
            attackTime = UseCustomAttackTime ? CustomAttackTime : AttackController.GetAttackTime;
        firstAttack = false;
    }

    protected override TreeStatus Tick()
    {
        if (AttackTimer.Value >= attackTime && Target is { } target && Vector3.Distance(Root.Position, target.Position) < AttackRadius)
        {
            AttackController.StartAttackAfterHitEventAnimation(attackWithOutCheckAttackConditions: false);
            AttackTimer.Value = 0;
            SetAttackTime();
        }
        return TreeStatus.Success;
    }
}
