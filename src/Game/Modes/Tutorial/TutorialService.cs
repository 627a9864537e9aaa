using Brakkel.Composition;
using Brakkel.Meta;
using Brakkel.UI;
using Modules.Injection;
using R3;

namespace Brakkel.Modes;

/// Leads a new player through his first battle and his first steps in the menu. The lessons stand in one list, and the player's record
/// holds the number of the one that comes next. Those of the battle begin anew after a restart; each of the menu's begins again by itself.
/// Whether he is still being taught is known to <see cref="TutorialStatusService"/>.
public sealed class TutorialService(
    UiViewTutorialPresenter viewTutorialPresenter,
    SignalBus signalBus,
    IPlayer player,
    TutorialSettings tutorialSettings,
    TutorialStatusService status,
    TutorialStepFactory steps,
    TutorialBattle battle,
    IStateChangeController stateChangeController,
    UiViewsPageLocationsPresenter uiViewsPageLocationsPresenter,
    ServicesHub hub) : IInitializable, IDisposable
{
    const int SkippedStep = 999;
    /// The first battle is one long lesson, and has no sense without it.
    const int FirstLevelAfterLessons = 1;

    readonly List<ITutorialStep> tutorialSteps = [];
    readonly CompositeDisposable disposables = [];
    ITutorialStep? currentStep;
    int gameplaySteps;

    public bool IsAnyTutorialActive => status.IsAnyTutorialActive;

    int Step => player.CurrentTutorialStep;

    public bool IsGameplayTutorialActive() => status.IsGameplayTutorialActive;

    public bool IsMetaTutorialActive(bool includeAdditionalTutorials) =>
        !IsGameplayTutorialActive() && (includeAdditionalTutorials ? tutorialSettings.TutorialEnabled && Step < tutorialSteps.Count : status.IsMetaTutorialActive);

    public void Initialize()
    {
        gameplaySteps = tutorialSettings.GameplayTutorialSteps.Count;
        foreach (var step in steps.Make())
        {
            step.OnComplete.Subscribe(StepCompleted).AddTo(disposables);
            step.OnStart.Subscribe(_ => StepStarted()).AddTo(disposables);
            tutorialSteps.Add(step);
        }
        hub.UaService.LevelSelection.OnTutorialSkipped.Subscribe(_ =>
        {
            SkipTutorial();
            hub.EventsService.PlayerEvents.CompleteTutorial();
        }).AddTo(disposables);
        hub.UaService.LevelSelection.OnGameplayTutorialSkipped.Subscribe(_ => SkipGameplayTutorial()).AddTo(disposables);
    }

    public void Dispose()
    {
        disposables.Dispose();
        tutorialSteps.ForEach(static s => s.Dispose());
    }

    /// Once, when the player's record is there and before the first menu or battle.
    public void CheckData()
    {
        // He has won it, and left before he saw that.
        if (IsGameplayTutorialActive() && (player.CurrentChapter, player.CurrentLevel) != (0, 0))
            player.SetCurrentTutorialStep(gameplaySteps);
        if (IsGameplayTutorialActive())
        {
            SetTutorialStep(0);
            player.SetCurrentChapter(0);
            player.SetCurrentLevel(0);
            return;
        }
        if (player is { CurrentChapter: 0, CurrentLevel: 0 })
        {
            player.SetCurrentLevel(FirstLevelAfterLessons);
            if (!tutorialSettings.TutorialEnabled)
                player.DataVo.IsShopLocked = false;
        }
        signalBus.Fire(new SignalTutorialComplete(TutorialType.Gameplay));
        if (IsMetaTutorialActive(includeAdditionalTutorials: true))
        {
            SetTutorialStep(Step);
            ActivateCurrentStep();
        }
        else
            signalBus.Fire(new SignalTutorialComplete(TutorialType.Meta));
    }

    /// When a level's first room begins; true if the lessons take it over.
    public bool TryStartMoveJoystickTutorial()
    {
        if (!IsGameplayTutorialActive())
            return false;
        battle.Begin();
        tutorialSteps[0].ForceFinishStep();
        player.DataVo.IsShopLocked = true;
        return true;
    }

    void SetTutorialStep(int value)
    {
        bool wasGameplay = IsGameplayTutorialActive(), wasActive = IsAnyTutorialActive;
        player.SetCurrentTutorialStep(value);
        if (value < tutorialSteps.Count)
            currentStep = tutorialSteps[value];
        if (wasGameplay && !IsGameplayTutorialActive())
            signalBus.Fire(new SignalTutorialComplete(TutorialType.Gameplay));
        if (wasActive && !IsAnyTutorialActive)
            signalBus.Fire(new SignalTutorialComplete(TutorialType.Meta));
    }

    void ActivateCurrentStep()
    {
        uiViewsPageLocationsPresenter.SetActiveHandIndicator(!IsAnyTutorialActive);
        if (!IsAnyTutorialActive)
            hub.EventsService.PlayerEvents.CompleteTutorial();
        if (Step < tutorialSteps.Count)
            currentStep!.Activate();
        // By then, the squad's first cards have been explained.
        if (Step >= 2)
            battle.ShowPerksTexts();
        if (Step >= gameplaySteps)
            battle.End();
    }

    void StepStarted()
    {
        signalBus.Fire<SignalTutorialStepStarted>();
        uiViewsPageLocationsPresenter.IsAnyTutorialStarted = true;
    }

    void StepCompleted(int index)
    {
        signalBus.Fire<SignalTutorialStepCompleted>();
        uiViewsPageLocationsPresenter.IsAnyTutorialStarted = false;
        SetTutorialStep(index + 1);
        signalBus.Fire<SignalSaveGame>();
        ActivateCurrentStep();
    }

    /// From the developer menu.
    public void SkipTutorial()
    {
        if (!IsAnyTutorialActive)
            return;
        BreakOff(tutorialSteps.Count);
        player.DataVo.IsShopLocked = false;
        SetTutorialStep(SkippedStep);
        ToMenuAndFirstLevel();
        uiViewsPageLocationsPresenter.SetActiveHandIndicator(true);
    }

    /// From the developer menu.
    public void SkipGameplayTutorial()
    {
        if (!IsGameplayTutorialActive())
            return;
        BreakOff(gameplaySteps);
        SetTutorialStep(gameplaySteps);
        ActivateCurrentStep();
        ToMenuAndFirstLevel();
        uiViewsPageLocationsPresenter.SetActiveHandIndicator(true);
    }

    /// What was being shown lies in its place again.
    void BreakOff(int steps)
    {
        tutorialSteps.GetRange(0, steps).ForEach(static s => s.Dispose());
        viewTutorialPresenter.HandWidget.DeactivateTargets();
        viewTutorialPresenter.View.Stop();
    }

    void ToMenuAndFirstLevel()
    {
        player.SetCurrentLevel(FirstLevelAfterLessons);
        player.SetCompletedGameChapter(Player.PlayerHasNotCompletedTheGame);
        signalBus.Fire<SignalSaveGame>();
        battle.End();
        stateChangeController.SetState(EGameState.InMenu);
    }
}
