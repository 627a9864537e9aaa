using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Stays with the target and attacks it, until the target is gone or too far away from the squad.</summary>
public sealed class HeroAttackRepeat : HeroFrameAction
{
    /// <summary>The acceleration with which the hero follows a target that moves away.</summary>
    const float AttackMoveNavmeshAcceleration = 20;

    SharedFloat AttackTimer = null!;
    SharedFloat DistanceAttackRange = null!;
    SharedFloat DistanceSwitchAttackMode = null!;
    /// <summary>How much farther than DistanceSwitchAttackMode the target may move away from the squad, in per cent.</summary>
    SharedFloat PercentIncrementDistanceAttack = null!;

    float? defaultAcceleration;

    protected override void WhenStarted()
    {
        base.WhenStarted();
        defaultAcceleration ??= Agent.Acceleration;
        AttackController.SetAttackingFromBehavior(true);
        CharacterEvents.ChangeMovementState(Hero, false);
    }

    protected override void Act()
    {
        if (Target is not { } target)
        {
            status = TreeStatus.Success;
            return;
        }
        if (Vector3.Distance(Root.Position, target.Position.Flat()) < DistanceAttackRange.Value && !AttackController.IsWallBetween(target))
            Strike(target);
        else
            Follow(target);
        float reach = DistanceSwitchAttackMode.Value * (1 + PercentIncrementDistanceAttack.Value * 0.01f);
        status = UtilsAndHelpers.GetConditionHeroAttackAverageDistance(Hero, reach) ? TreeStatus.Running : TreeStatus.Success;
    }

    void Strike(Transform target)
    {
        if (Agent is { IsWorking: true, IsStopped: false })
        {
            Agent.IsStopped = true;
            CharacterEvents.ChangeMovementState(Hero, false);
        }
        Hero.RotationController.UpdateRotation(target);
        if (AttackTimer.Value < AttackController.GetAttackTime)
            return;
        AttackTimer.Value = AttackPace.Excess(AttackTimer.Value, AttackController.GetAttackTime) + AttackController.StartAttackAfterHitEventAnimation();
    }

    void Follow(Transform target)
    {
        if (Agent is { IsWorking: true, IsStopped: true })
            (Agent.Acceleration, Agent.IsStopped) = (AttackMoveNavmeshAcceleration, false);
        Hero.MovementController.MoveToPosition(target.Position.Flat(), target);
        CharacterEvents.ChangeMovementState(Hero, true);
    }

    protected override void WhenEnded()
    {
        if (Agent.IsWorking)
            Agent.IsStopped = false;
        Agent.Acceleration = defaultAcceleration!.Value;
        AttackController.SetAttackingFromBehavior(false);
        CharacterEvents.ChangeMovementState(Hero, true);
    }
}
