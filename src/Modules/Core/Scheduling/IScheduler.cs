namespace Modules.General.Abstraction;

/// Calls methods on the main thread, later or again and again; times in seconds. A call belongs to a target, its owner.
/// All of it may be used from any thread, pausing excepted.
public interface IScheduler
{
    /// Calls again and again. What the target has scheduled already gets the new interval and starts anew.
    void ScheduleMethod(object target, Action selector, float pInterval, bool isNeedUnscaledDeltaTime = false);

    /// In every frame.
    void ScheduleMethod(object target, Action selector);

    /// Calls once.
    SchedulerTask CallMethodWithDelay(object target, Action selector, float delay, bool isNeedUnscaledDeltaTime = false);

    /// Calls once in the next frame, also while game time stands still.
    SchedulerTask CallMethodFromMainThread(object target, Action selector);

    void UnscheduleAllMethodForTarget(object target);
    void UnscheduleMethod(object target, Action selector);
    void UnscheduleTask(SchedulerTask unTask);

    void PauseMethod(object target, Action selector);
    void UnpauseMethod(object target, Action selector);
    void PauseAllMethodForTarget(object target);
    void UnpauseAllMethodForTarget(object target);
}
