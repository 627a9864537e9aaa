using Brakkel.Composition;
using Brakkel.Engine;
using Modules.Injection;
using R3;

namespace Brakkel.Platform;

/// The battle stands still while anybody holds it: the player with his menu, a story, a purchase.
/// Each lets go of his own hold only, and time runs when nobody has one.
public sealed class GamePause(SignalBus signalBus, ITimeScaleService timeScaleService)
{
    int holds;

    public bool IsHeld => holds > 0;

    /// Until what it gives is disposed of.
    public IDisposable Hold()
    {
        if (holds++ == 0)
            Stop();
        return Disposable.Create(() =>
        {
            if (--holds == 0)
                GoOn();
        });
    }

    /// All tweens that run stand still too; what a screen shows during the pause begins after this, in real time.
    void Stop()
    {
        signalBus.Fire(new SignalAllowedPlayerInput(false));
        timeScaleService.SetTimeScale(TimeScaleAxis.Pause, 0);
        Tweens.PauseAll();
    }

    void GoOn()
    {
        timeScaleService.SetTimeScale(TimeScaleAxis.Pause, 1);
        Tweens.ResumeAll();
        signalBus.Fire(new SignalAllowedPlayerInput(true));
    }
}
