using Brakkel.Engine;
using Modules.Injection;
using R3;

namespace Brakkel.Composition;

/// <summary>Base class for controllers that act when a certain state of the game is entered or left.</summary>
public abstract class StateController(EGameState targetState, IStateChangeController states, SignalBus signals) : IStateController, IInitializable, IDisposable
{
    protected readonly IStateChangeController stateChangeController = states;
    protected readonly SignalBus signalBus = signals;
    protected readonly CompositeDisposable Disposable = [];

    public virtual void Initialize()
    {
        stateChangeController.OnEnterState.Where(s => s == targetState).Subscribe(_ => OnEnter()).AddTo(Disposable);
        stateChangeController.OnExitState.Where(s => s == targetState).Subscribe(_ => OnExit()).AddTo(Disposable);
        Init();
    }

    public virtual void Dispose() => Disposable.Dispose();

    protected virtual void Init() { }
    protected virtual void OnEnter() => signalBus.Subscribe<SignalHandleBackButtonFallback>(HearBackButton);
    protected virtual void OnExit() => signalBus.Unsubscribe<SignalHandleBackButtonFallback>(HearBackButton);

    /// <summary>The signal arrives one frame after the press, which may have been meant for the loading screen.</summary>
    void HearBackButton()
    {
        if (!Pointing.IgnoresPresses)
            OnHandleBackButton();
    }

    /// <summary>Called when no screen has handled the back button.</summary>
    protected virtual void OnHandleBackButton() => signalBus.Fire<SignalRequestAppQuit>();
}
