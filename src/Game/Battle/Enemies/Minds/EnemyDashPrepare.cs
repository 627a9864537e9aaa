using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Enemies;

/// Winds up for a charge: shows on the floor where it will go. An enemy who is badly hurt bounces off the walls.
public sealed class EnemyDashPrepare : EnemyAction
{
    BtStateDash StateDash = null!;
    SharedVector3List DashTargets = null!;

    CompositeDisposable disposables = [];
    TreeStatus returnTaskStatus;
    double startPrepareTime;

    protected override void WhenStarted()
    {
        (returnTaskStatus, startPrepareTime) = (TreeStatus.Running, Clock.Time);
        disposables = [];
        PlanWay();
        ChargeArrows.Clear(Enemy.SkinHandler);
        if (MovementController.IsImmobilized)
        {
            returnTaskStatus = TreeStatus.Success;
            return;
        }
        if (StateDash.HasIndicator)
        {
            ChargeArrows.Lay(Enemy.SkinHandler, StateDash.IndicatorVFX, Root.Position, DashTargets.Value);
            Streams.EveryFrame.Subscribe(_ => FillArrows()).AddTo(disposables);
        }
        CharacterEvents.CharacterDied.Where(c => c == Enemy).Subscribe(_ => ChargeArrows.Clear(Enemy.SkinHandler)).AddTo(disposables);
        Streams.Timer(StateDash.ChargeTimeSeconds + StateDash.DelayBeforeDashAfterChargeTimeSeconds).Subscribe(_ => returnTaskStatus = TreeStatus.Success).AddTo(disposables);
        VfxService.PlayVFX(StateDash.PreDashVfx, Root, checkAll: true);
    }

    void PlanWay()
    {
        DashTargets.Value.Clear();
        float health = (float)Enemy.StatsHandler.Health / Enemy.StatsHandler.MaxHealth * 100;
        if (health <= StateDash.HealthPercentRicochetActivation)
            ChargePath.AddRicochetTargets(DashTargets.Value, Root.Position, StateDash.Distance, Root.Forward);
        else
            DashTargets.Value.Add(ChargePath.GetStraightTarget(Root.Position, StateDash.Distance, Root.Forward));
    }

    void FillArrows()
    {
        float elapsed = (float)(Clock.Time - startPrepareTime);
        ChargeArrows.Fill(Enemy.SkinHandler, Root.Position, DashTargets.Value, elapsed >= StateDash.ChargeTimeSeconds ? 1 : elapsed / StateDash.ChargeTimeSeconds);
    }

    protected override TreeStatus Tick() => returnTaskStatus;

    /// The next task finds the arrows, unless it will not come to that.
    protected override void WhenEnded()
    {
        disposables.Dispose();
        if (returnTaskStatus == TreeStatus.Running)
            BreakOff();
    }
}
