using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

public sealed class TimeReached : TreeTask
{
    float TargetTime;
    /// <summary>The time in seconds, which another task of the tree counts.</summary>
    SharedFloat LifeTimer = null!;

    protected override TreeStatus Tick() => LifeTimer.Value > TargetTime ? TreeStatus.Success : TreeStatus.Failure;
}
