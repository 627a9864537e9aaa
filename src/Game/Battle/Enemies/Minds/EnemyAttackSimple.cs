using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// One look whether a hero is near enough to be struck. It never waits, so a tree can do other things beside it.
public sealed class EnemyAttackSimple : EnemyAction
{
    SharedFloat AttackTimer = null!;
    float AttackRadius;
    bool UseCustomAttackTime;
    float CustomAttackTime;

    /// The first attack needs no wait.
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
