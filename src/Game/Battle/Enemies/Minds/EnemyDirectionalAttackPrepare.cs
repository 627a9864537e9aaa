using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Enemies;

/// Winds up for an attack straight ahead, and shows on the floor where it will strike. The next attack of the tree aims there.
public sealed class EnemyDirectionalAttackPrepare : EnemyAction
{
    BtStateDirectionalAttack State = null!;
    /// Aims at the first thing in the way instead of where the ground ends.
    bool IsPredicateByRaycast;
    SharedVector3List Targets = null!;

    CompositeDisposable disposables = [];
    double endTime;
    float accumulatedTime;

    bool IsChargeComplete => accumulatedTime > State.ChargeTimeSeconds;

    protected override void WhenStarted()
    {
        (endTime, accumulatedTime) = (Clock.Time, 0);
        disposables = [];
        var target = IsPredicateByRaycast
            ? ChargePath.GetRaycastTarget(Root.Position, State.Distance, Root.Forward) : ChargePath.GetStraightTarget(Root.Position, State.Distance, Root.Forward);
        AttackController.SetAttackTargetFixedPosition(target);
        Targets.Value.Clear();
        Targets.Value.Add(target);
        ChargeArrows.Clear(Enemy.SkinHandler);
        if (MovementController.IsImmobilized)
            return;
        endTime += State.ChargeTimeSeconds + State.DelayBeforeAttackAfterChargeTimeSeconds;
        if (State.HasIndicator)
            ChargeArrows.Lay(Enemy.SkinHandler, State.IndicatorVFX, Root.Position, Targets.Value);
        CharacterEvents.CharacterDied.Where(c => c == Enemy).Subscribe(_ => ChargeArrows.Clear(Enemy.SkinHandler)).AddTo(disposables);
    }

    protected override TreeStatus Tick()
    {
        accumulatedTime += Clock.Delta;
        ChargeArrows.Fill(Enemy.SkinHandler, Root.Position, Targets.Value, IsChargeComplete ? 1 : accumulatedTime / State.ChargeTimeSeconds);
        return Clock.Time >= endTime ? TreeStatus.Success : TreeStatus.Running;
    }

    /// The next task finds the arrows, unless it will not come to that.
    protected override void WhenEnded()
    {
        disposables.Dispose();
        if (HasAnswered)
            return;
        AttackController.ResetAttackTargetFixedPosition();
        BreakOff();
    }
}
