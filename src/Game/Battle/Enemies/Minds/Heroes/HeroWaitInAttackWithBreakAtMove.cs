using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Waits for a moment after a fight, but stops waiting as soon as the player moves the squad.</summary>
public sealed class HeroWaitInAttackWithBreakAtMove : HeroAction
{
    SharedFloat DelayBeforeSwitchAttackMode = null!;
    SharedBool randomWait = false;
    SharedFloat randomWaitMin = 1;
    SharedFloat randomWaitMax = 1;

    double startTime, pauseTime;
    float waitDuration;

    protected override void WhenStarted()
    {
        startTime = Clock.Time;
        waitDuration = randomWait.Value ? Luck.Range(randomWaitMin.Value, randomWaitMax.Value) : DelayBeforeSwitchAttackMode.Value;
    }

    protected override TreeStatus Tick() => Squad.IsMovingGroup() || Clock.Time > startTime + waitDuration ? TreeStatus.Success : TreeStatus.Running;

    protected override void WhenPaused(bool paused)
    {
        if (paused)
            pauseTime = Clock.Time;
        else
            startTime += Clock.Time - pauseTime;
    }
}
