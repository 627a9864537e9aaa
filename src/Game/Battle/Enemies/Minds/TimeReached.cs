using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

public sealed class TimeReached : TreeTask
{
    float TargetTime;
    /// Counted by another task of the tree.
    SharedFloat LifeTimer = null!;

    protected override TreeStatus Tick() => LifeTimer.Value > TargetTime ? TreeStatus.Success : TreeStatus.Failure;
}
