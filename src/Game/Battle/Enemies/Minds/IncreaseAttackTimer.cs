using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Adds up the seconds since the last attack, including the time in which the tree didn't run this task.</summary>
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
