using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Adverts;

/// Counts the seconds of game time in which nobody touches the screen.
public sealed class InactivityTimer : SingletonComponent<InactivityTimer>
{
    const float invokeDelay = 1;

    float inactivityTime;
    /// It is not set back by a touch: the next call waits until the new time has passed it.
    float lastInvokeTime;

    /// About once a second.
    public event Action? OnUpdateInactivityTimer;

    public float InactivityTime => inactivityTime;

    /// While it answers false the time stands still.
    public Func<bool>? UpdateTimerCondition { get; set; }

    public void ResetInactivityTimer() => inactivityTime = 0;

    protected override void WhenUpdated()
    {
        if (Input.IsButtonHeld(0))
        {
            ResetInactivityTimer();
            return;
        }
        if (UpdateTimerCondition?.Invoke() == false)
            return;
        inactivityTime += Clock.Delta;
        if (inactivityTime - lastInvokeTime < invokeDelay)
            return;
        lastInvokeTime = inactivityTime;
        OnUpdateInactivityTimer?.Invoke();
    }
}
