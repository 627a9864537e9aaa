using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Enemies;

/// Runs back to the hero's place in the squad.
public sealed class HeroMoveToHeroesGroup : HeroAction
{
    SharedCurve SpeedAttackCurve = null!;
    SharedFloat DistanceLimitToGroup = null!;

    IDisposable? running;
    TreeStatus status;
    float startDistance;

    float Distance => Vector3.Distance(Root.Position, Squad.GetHeroTargetPosition(Hero));

    protected override void WhenStarted()
    {
        status = TreeStatus.Running;
        Hero.MovementController.SetMovementState(isAllowed: false, isFreeState: true);
        CharacterEvents.ChangeMovementState(Hero, true);
        startDistance = Distance;
        running = Streams.EveryFrame.Subscribe(_ => Run());
    }

    void Run()
    {
        float distance = Distance;
        if (distance < DistanceLimitToGroup.Value)
        {
            status = TreeStatus.Success;
            return;
        }
        var place = Squad.GetHeroTargetPosition(Hero);
        Agent.Speed = UtilsAndHelpers.GetActualSpeed(distance, startDistance, Hero.StatsHandler.MovementSpeed, SpeedAttackCurve.Value);
        Hero.MovementController.MoveToPosition(place, null);
        Hero.RotationController.LookRotation(place);
        status = TreeStatus.Running;
    }

    protected override TreeStatus Tick() => status;

    protected override void WhenEnded()
    {
        running?.Dispose();
        Agent.Speed = Hero.StatsHandler.MovementSpeed;
        if (Walking.Nearest(Root.Position, out var ground))
            Root.Position = ground;
        Hero.NavMeshAgentController.EnableAgent();
        Hero.MovementController.SetMovementState(isAllowed: true, isFreeState: false);
        CharacterEvents.ChangeMovementState(Hero, Squad.IsMovingGroup());
    }
}
