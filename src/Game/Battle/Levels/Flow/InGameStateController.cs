using Brakkel.Composition;
using Brakkel.Events;
using Brakkel.Helpers;
using Brakkel.Meta;
using Brakkel.Modes;
using Brakkel.Platform;
using Brakkel.UI;
using Modules.Injection;
using Modules.Platform;
using R3;

namespace Brakkel.Battle.Levels;

/// Leads a battle from its first room to its result: how each room opens, and what a finished level changes for the player.
/// Battles that play themselves finish their levels without entering this state.
public sealed class InGameStateController(
    IStateChangeController states,
    SignalBus signals,
    GamePause gamePause,
    UiSchemeInGame uiSchemeInGame,
    IPlayer player,
    TutorialService tutorialService,
    StoryDialogsController storyDialogsController,
    UiViewsIngameCardSelectPresenter ingameCardSelectPresenter,
    LevelAnalytics analytics,
    LentHeroes lentHeroes,
    PvPService pvpService,
    UiViewIngamePvPBriefPresenter duelBriefPresenter,
    IEventModeDataService eventModeDataService,
    IFarmDataService farmDataService) : StateController(TargetState, states, signals), IBattleListener
{
    const EGameState TargetState = EGameState.InGame;
    const string Music = "music_gameplay";

    readonly SerialDisposable afterStory = new(), storyPause = new();
    ILevelService levelService = null!;
    IEventsService eventsService = null!;

    protected override void Init() => uiSchemeInGame.Hide();

    public void Listen()
    {
        var hub = ServicesHub.Instance;
        (levelService, eventsService) = (hub.LevelService, hub.EventsService);
        var levels = eventsService.LevelEvents;
        levels.LevelFinished.Subscribe(FinishLevel).AddTo(Disposable);
        levels.RoomChanged.Subscribe(_ => OpenRoom(levelService.CurrentLevelData!)).AddTo(Disposable);
        levels.RoomFinished.Subscribe(_ => CompleteRoom(levelService.CurrentLevelData!)).AddTo(Disposable);
        levels.OnManaLimitReached.Subscribe(_ => levels.ShowCardsPopup(CardPopupType.Spells)).AddTo(Disposable);
        levels.OnShowCardsPopup.Subscribe(OpenCards).AddTo(Disposable);
        afterStory.AddTo(Disposable);
    }

    protected override void OnEnter()
    {
        base.OnEnter();
        var hub = ServicesHub.Instance;
        if (!hub.SoundService.IsDefaultListenerSet)
            hub.SoundService.ResetCurrentAudioListenerToDefault();
        hub.EnemyService.Initialize();
        lentHeroes.Reset();
        analytics.StartLevel(levelService.CurrentLevelData!);
        levelService.StartLevel();
        hub.SoundService.PlayMusic(Music);
        ZqApplicationStateRegister.OnApplicationEnteredBackground += PauseAfterReturn;
    }

    protected override void OnExit()
    {
        base.OnExit();
        var hub = ServicesHub.Instance;
        hub.SoundService.StopMusic();
        hub.HeroesGroupService.Dispose(saveSelected: false);
        hub.EnemyService.Dispose();
        levelService.DisposeActiveLevel();
        eventsService.LevelEvents.LevelExit();
        SceneObjectPool.DeactivateActivePools();
        SimpleSceneObjectPool.Clear();
        uiSchemeInGame.Hide();
        storyPause.Disposable = null;
        // The menu may have come up while the last screen was fading away.
        signalBus.Fire(new SignalGamePause(IsPause: false, ShowPauseMenu: false));
        ZqApplicationStateRegister.OnApplicationEnteredBackground -= PauseAfterReturn;
    }

    void PauseAfterReturn(bool isInBackground)
    {
        // Beneath a story or a purchase it has waited anyway.
        if (!isInBackground && !gamePause.IsHeld)
            OnHandleBackButton();
    }

    protected override void OnHandleBackButton()
    {
        if (!levelService.IsLevelOver)
            signalBus.Fire(new SignalGamePause(IsPause: true, ShowPauseMenu: true));
    }

    /// A lesson, or how the duel stands, the story and then a hero.
    void OpenRoom(CurrentLevelData level)
    {
        bool isFirst = level.RoomIndex == 0;
        bool hasLesson = isFirst && tutorialService.TryStartMoveJoystickTutorial();
        if (!hasLesson && (isFirst || !DataHub.Instance.HeroesGroup.ShowHeroCardInSpellsPopup))
            TellDuel(level);
        analytics.StartRoom(level);
    }

    void TellDuel(CurrentLevelData level)
    {
        if (level is { LevelType: LevelType.Campaign, RoomIndex: 0 } && pvpService.IsDuelActive)
            duelBriefPresenter.Show(() => TellStory(level));
        else
            TellStory(level);
    }

    /// Nobody can steer while they talk: the battle waits.
    void TellStory(CurrentLevelData level)
    {
        if (!storyDialogsController.TryShowDialogAtRoomStart())
        {
            ChooseHero(level);
            return;
        }
        storyPause.Disposable = gamePause.Hold();
        afterStory.Disposable = storyDialogsController.OnDialogClosed.Take(1).Subscribe(_ =>
        {
            storyPause.Disposable = null;
            ChooseHero(level);
        });
    }

    void ChooseHero(CurrentLevelData level)
    {
        // The player may have left while they were talking.
        if (level != levelService.CurrentLevelData)
            return;
        if (level.LevelType == LevelType.Campaign)
            lentHeroes.LendFor(level.RoomIndex);
        eventsService.LevelEvents.ShowCardsPopup(CardPopupType.Heroes);
    }

    void OpenCards(CardPopupType type)
    {
        if (!ingameCardSelectPresenter.IsShow())
        {
            ServicesHub.Instance.HeroesGroupService.CardPopupType = type;
            uiSchemeInGame.ShowPresenter<UiViewsIngameCardSelectPresenter>();
        }
        else if (ingameCardSelectPresenter.CurrentPopup != type)
            ingameCardSelectPresenter.OpenNext(type);
    }

    void CompleteRoom(CurrentLevelData level)
    {
        analytics.CompleteRoom(level);
        player.SetCurrentRoom(level.LevelNumber + 1);
        signalBus.Fire<SignalSaveGame>();
    }

    void FinishLevel(LevelCompleteData data)
    {
        // The lessons go on until they are won.
        if (!data.IsWin && tutorialService.IsGameplayTutorialActive())
        {
            ServicesHub.Instance.HeroesGroupService.Restore(100);
            return;
        }
        switch (data.CurrentLevelData.LevelType)
        {
            case LevelType.Event when data.IsWin:
                analytics.WinEventLevel();
                eventModeDataService.CompleteLevel();
                break;
            case LevelType.Farm when data.IsWin:
                farmDataService.SetCurrentJourneyCompleted();
                break;
            case LevelType.Campaign:
                analytics.FinishCampaignLevel(data);
                if (data.IsWin)
                    CampaignProgress.Advance(player);
                break;
        }
        signalBus.Fire<SignalSaveGame>();
    }
}
