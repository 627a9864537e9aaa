using Brakkel.Engine;
using Brakkel.Platform;
using Brakkel.UI;
using R3;

namespace Brakkel.Composition;

/// Sets the game going when all else in the scene stands, and lets it pause.
public sealed class MainSceneController(SignalBus signalBus, IStateChangeController stateChangeController, ITimeScaleService timeScaleService, UiSchemeInGame uiSchemeInGame) : IInitializable, IDisposable
{
    const int FrameRate = 60;

    readonly CompositeDisposable disposable = [];

    public void Initialize()
    {
        InitializationProfiling.Log("MainSceneController.Initialize()");
        Application.TargetFrameRate = FrameRate;
        Input.IsMultiTouchEnabled = false;
        signalBus.GetStream<SignalGamePause>().Where(s => s.IsPause).Subscribe(s => Pause(s.ShowPauseMenu)).AddTo(disposable);
        signalBus.GetStream<SignalGamePause>().Where(s => !s.IsPause).Subscribe(_ => Resume()).AddTo(disposable);
        stateChangeController.SetState(EGameState.LoadingCore);
    }

    /// All tweens that run stand still too; what a screen shows during the pause begins after this, in real time.
    void Pause(bool showPauseMenu)
    {
        signalBus.Fire(new SignalAllowedPlayerInput(false));
        if (showPauseMenu)
            uiSchemeInGame.ShowPresenter<UiViewInGamePausePresenter>();
        timeScaleService.SetTimeScale(TimeScaleAxis.Pause, 0);
        Tweens.PauseAll();
    }

    void Resume()
    {
        timeScaleService.SetTimeScale(TimeScaleAxis.Pause, 1);
        Tweens.ResumeAll();
        signalBus.Fire(new SignalAllowedPlayerInput(true));
    }

    public void Dispose() => disposable.Dispose();
}
