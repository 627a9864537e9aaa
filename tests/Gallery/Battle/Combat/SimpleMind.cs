using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// Goes for the nearest hero and strikes when he is near enough.
sealed class SimpleMind : Component
{
    EnemyManager enemy = null!;
    EnemyMovementController movement = null!;
    EnemyAttackController attack = null!;
    ICharacterManager? prey;
    float wait;

    protected override void WhenStarted()
    {
        enemy = this.GetComponent<EnemyManager>()!;
        (movement, attack) = (this.GetComponent<EnemyMovementController>()!, this.GetComponent<EnemyAttackController>()!);
        movement.UpdateMovementSkill(new NavMeshWalkMovementSkill(), shouldCheckDistanceToTarget: true);
        wait = 0.3f;
    }

    protected override void WhenStepped()
    {
        if (enemy.StatsHandler.IsDead)
            return;
        wait -= Clock.Step;
        var nearest = ServicesHub.Instance.HeroesGroupService.Heroes.MinBy(h => Vector3.DistanceSquared(h.Root.Transform.Position, Transform.Position));
        if (nearest != prey)
        {
            prey = nearest;
            var target = prey?.Root.Transform;
            movement.ChangeDestinationTarget(target);
            attack.SetAttackTarget(target);
            enemy.RotationController.UpdateRotation(target);
        }
        if (attack.IsAttackBlocked || wait > 0)
            return;
        wait = attack.GetAttackTime;
        attack.StartAttackAfterHitEventAnimation(attackWithOutCheckAttackConditions: false);
    }
}
