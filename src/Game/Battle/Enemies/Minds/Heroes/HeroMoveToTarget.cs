using System.Numerics;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Enemies;

/// Runs out of the squad until the target can be struck. Whoever comes next has to bring the hero back.
public sealed class HeroMoveToTarget : HeroAction
{
    SharedFloat DistanceAttackRange = null!;
    SharedCurve SpeedAttackCurve = null!;

    IDisposable? running;
    TreeStatus status;
    float startDistance;

    protected override void WhenStarted()
    {
        if (Target is not { } target)
        {
            status = TreeStatus.Success;
            return;
        }
        status = TreeStatus.Running;
        Hero.MovementController.SetMovementState(isAllowed: false, isFreeState: true);
        startDistance = Vector3.Distance(Root.Position, target.Position.Flat());
        CharacterEvents.ChangeMovementState(Hero, true);
        running = Streams.EveryFrame.Subscribe(_ => Run());
    }

    void Run()
    {
        if (Target is not { } target || Vector3.Distance(Root.Position, target.Position.Flat()) is var distance && distance < DistanceAttackRange.Value)
        {
            status = TreeStatus.Success;
            return;
        }
        Agent.Speed = UtilsAndHelpers.GetActualSpeed(distance, startDistance, Hero.StatsHandler.MovementSpeed, SpeedAttackCurve.Value);
        Hero.MovementController.MoveToPosition(target.Position.Flat(), target);
        Hero.RotationController.LookRotation(target.Position.Flat());
        status = TreeStatus.Running;
    }

    protected override TreeStatus Tick() => status;

    protected override void WhenEnded()
    {
        Agent.Speed = Hero.StatsHandler.MovementSpeed;
        running?.Dispose();
    }
}
