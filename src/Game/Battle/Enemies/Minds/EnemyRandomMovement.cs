using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Walks to a random place in the room.</summary>
public sealed class EnemyRandomMovement : EnemyStateFinish
{
    const float DistanceToRandomPoint = 1;

    BtStateMovement StateMovement = null!;

    RandomMapPlacer randomMapPlacer = null!;
    Vector3 rndPoint;

    protected override void WhenLoaded()
    {
        base.WhenLoaded();
        randomMapPlacer = new(ServicesHub.Instance.LevelService);
    }

    protected override void WhenStarted()
    {
        base.WhenStarted();
        rndPoint = randomMapPlacer.GetRandomPointOnNavMesh();
        MovementController.SetMovementSkill(StateMovement.MovementSkill);
        MovementController.MovementSkill?.Initialize(Root, Enemy, DistanceToRandomPoint);
        MovementController.ChangeDestinationTarget(null);
        MovementController.ChangeDestinationPoint(rndPoint);
        AttackController.SetAttackTarget(null);
    }

    protected override TreeStatus Tick() =>
        Vector3.Distance(Root.Position, rndPoint) <= DistanceToRandomPoint ? TreeStatus.Success : base.Tick();

    protected override void WhenEnded()
    {
        base.WhenEnded();
        AttackController.SetAttackTarget(Target);
        MovementController.ChangeDestinationTarget(Target);
    }
}
