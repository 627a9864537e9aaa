namespace Brakkel.Battle.Levels;

/// Always hurts.
public sealed class StaticObstacle : BaseAttackObstacle
{
    protected override void Activate() => KeepHitting();
    protected override void Deactivate() => StopHitting();
}
