namespace Brakkel.Battle.Levels;

/// <summary>An obstacle that always causes damage.</summary>
public sealed class StaticObstacle : BaseAttackObstacle
{
    protected override void Activate() => KeepHitting();
    protected override void Deactivate() => StopHitting();
}
