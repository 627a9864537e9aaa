using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Enemies;

/// <summary>Prepares an attack straight ahead and shows on the floor where it will hit. The tree's next attack aims at this point.</summary>
public sealed class EnemyDirectionalAttackPrepare : EnemyAction
{
    BtStateDirectionalAttack State = null!;
    /// <summary>Whether the attack aims at the first obstacle in its way. Otherwise it aims at the end of its range or of the floor.</summary>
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

    /// <summary>Leaves the arrows to the next task, unless the preparation was interrupted.</summary>
    protected override void WhenEnded()
    {
        disposables.Dispose();
        if (HasAnswered)
            return;
        AttackController.ResetAttackTargetFixedPosition();
        BreakOff();
    }
}
