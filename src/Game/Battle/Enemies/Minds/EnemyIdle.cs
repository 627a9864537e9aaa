namespace Brakkel.Battle.Enemies;

/// <summary>Stands still and does nothing.</summary>
public sealed class EnemyIdle : EnemyStateFinish
{
    bool ShouldBlockRotation;

    protected override void WhenStarted()
    {
        base.WhenStarted();
        MovementController.ChangeDestinationPoint(null);
        MovementController.SetMovementSkill(null);
        AttackController.SetAttackTarget(null);
        if (ShouldBlockRotation)
            Enemy.RotationController.OverrideRotationSpeed(0);
    }

    protected override void WhenEnded()
    {
        base.WhenEnded();
        AttackController.SetAttackTarget(Target);
        if (ShouldBlockRotation)
            Enemy.RotationController.ResetRotationSpeed();
    }
}
