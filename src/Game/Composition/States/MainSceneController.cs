using Brakkel.Engine;
using Brakkel.Platform;
using Brakkel.UI;
using Modules.Injection;
using R3;

namespace Brakkel.Composition;

/// <summary>Enters the first state when everything else in the scene is ready, and lets the player pause the game.</summary>
public sealed class MainSceneController(SignalBus signalBus, IStateChangeController stateChangeController, GamePause gamePause, UiSchemeInGame uiSchemeInGame) : IInitializable, IDisposable
{
    const int FrameRate = 60;

    readonly SerialDisposable playersPause = new();
    IDisposable? signals;

    public void Initialize()
    {
        InitializationProfiling.Log("MainSceneController.Initialize()");
        Application.TargetFrameRate = FrameRate;
        Input.IsMultiTouchEnabled = false;
        signals = signalBus.GetStream<SignalGamePause>().Subscribe(Pause);
        stateChangeController.SetState(EGameState.LoadingCore);
    }

    void Pause(SignalGamePause signal)
    {
        playersPause.Disposable = signal.IsPause ? gamePause.Hold() : null;
        if (signal is { IsPause: true, ShowPauseMenu: true })
            uiSchemeInGame.ShowPresenter<UiViewInGamePausePresenter>();
    }

    public void Dispose() => signals?.Dispose();
}
