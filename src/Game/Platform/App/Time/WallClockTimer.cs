using Brakkel.Engine;

namespace Brakkel.Platform;

/// Calls at a local time. The machine may sleep meanwhile, and its clock be set: the time is compared again every minute.
sealed class WallClockTimer
{
    const double LongestWait = 60;

    Tween? wait;

    public void Set(DateTime when, Action call)
    {
        Stop();
        double left = (when - Clock.Now).TotalSeconds;
        wait = Tweens.After((float)Math.Clamp(left, 0, LongestWait), () =>
        {
            if (Clock.Now >= when)
                call();
            else
                Set(when, call);
        }, realTime: true);
    }

    public void Stop() => wait?.Kill();
}
