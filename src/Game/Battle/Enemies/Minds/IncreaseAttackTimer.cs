using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// Counts the seconds since the last attack; those in which the tree did not get here, too.
public sealed class IncreaseAttackTimer : TreeTask
{
    SharedFloat AttackTimer = null!;
    double? lastUpdateTime;

    protected override TreeStatus Tick()
    {
        AttackTimer.Value += (float)(Clock.Time - (lastUpdateTime ?? Clock.Time));
        lastUpdateTime = Clock.Time;
        return TreeStatus.Success;
    }
}
