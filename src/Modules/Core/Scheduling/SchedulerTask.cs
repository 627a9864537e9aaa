using Modules.General.Abstraction;

namespace Modules.General;

/// A call that waits for its time. Its owner may change it, on the main thread.
public class SchedulerTask(object target, Action action, float interval, bool isNeedUnscaledDeltaTime, bool autoRemove = false)
{
    /// Without a target, or without a method, it never calls.
    public object? Target = target;
    public Action? Method = action;
    public float Interval = interval;
    /// Since the last call.
    public float Elapsed;
    /// Calls once.
    public bool AutoRemove = autoRemove;
    public bool Paused;
    public bool IsNeedUnscaledDeltaTime = isNeedUnscaledDeltaTime;

    /// Whose list it is on.
    internal IScheduler? Holder;

    public float GetRemainingTime() => Math.Clamp(Interval - Elapsed, 0, Math.Max(0, Interval));

    public void CustomUpdate(float deltaTime)
    {
        if (Target is null || Method is null || Paused)
            return;
        Elapsed += deltaTime;
        if (Elapsed < Interval)
            return;
        Elapsed -= Interval;
        // First, so that it calls only once even if the method throws.
        if (AutoRemove)
            Holder?.UnscheduleTask(this);
        Method();
    }
}
