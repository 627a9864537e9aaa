namespace Modules.Adverts;

/// <summary>Counts down and calls the callback once when it reaches 0.</summary>
public sealed class SimpleTimer
{
    Action? completeCallback;

    /// <summary>In seconds.</summary>
    public float RemainingTime { get; private set; }

    public SimpleTimer(float duration = 0, Action? callback = null) => ResetTimer(duration, callback);

    /// <summary>Restarts the timer. Calls the callback immediately if the duration is 0.</summary>
    public void ResetTimer(float duration, Action? callback)
    {
        (RemainingTime, completeCallback) = (duration, callback);
        if (MathF.Abs(duration) < 1e-6f)
            callback?.Invoke();
    }

    public void CustomUpdate(float elapsed)
    {
        if (RemainingTime <= 0)
            return;
        RemainingTime -= elapsed;
        if (RemainingTime > 0)
            return;
        RemainingTime = 0;
        completeCallback?.Invoke();
    }
}
