using Brakkel.Engine;

namespace Brakkel.Platform;

/// Calls when a wait by the clock on the wall is over. The machine may sleep meanwhile, and its clock be set: every minute it asks again how long it takes.
sealed class WallClockTimer
{
    const double LongestWait = 60;

    Tween? wait;

    public void Set(Func<TimeSpan> left, Action call)
    {
        Stop();
        wait = Tweens.After((float)Math.Clamp(left().TotalSeconds, 0, LongestWait), () =>
        {
            if (left() <= TimeSpan.Zero)
                call();
            else
                Set(left, call);
        }, realTime: true);
    }

    public void Set(float seconds, Action call)
    {
        var end = Clock.UtcNow.AddSeconds(seconds);
        Set(() => WallClock.Until(end), call);
    }

    public void Stop() => wait?.Kill();
}
