using System.Numerics;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.Platform;
using R3;

namespace Brakkel.UI;

/// The map of the campaign, where most battles begin.
public sealed class UiViewsPageLocationsPresenter : AbstractMainMenuPage, IDisposable
{
    readonly IconSettings iconSettings;
    readonly SignalBus signalBus;
    readonly TouchManager touchManager;
    readonly HeroGroupPowerService heroGroupPowerService;
    readonly ILocalizationProvider localizationProvider;
    readonly UiSettings uiSettings;
    readonly IPlayer player;
    readonly IChestDataService chestDataService;
    readonly UiViewMainMenuTopPanelPresenter mainMenuTopPanelPresenter;
    readonly StoryDialogsController storyDialogsController;
    readonly BattleRequest battleRequest;
    readonly CompositeDisposable Disposables = [];
    UiViewsMainMenuLocations view = null!;
    MapMarkers markers = null!;
    MapTrialMissions trialMissions = null!;
    MapScrolling scrolling = null!;
    MapHand hand = null!;
    MapChestSlots chestSlots = null!;
    IDisposable? uiUpdater;

    public UiViewsPageLocationsPresenter(
        IconSettings iconSettings, SignalBus signalBus, TouchManager touchManager, HeroGroupPowerService heroGroupPowerService, ILocalizationProvider localizationProvider,
        IChestDataService chestDataService, UiSettings uiSettings, IPopupWindowController popupWindowController, IStateChangeController stateChangeController, IPlayer player,
        StoryDialogsController storyDialogsController, UiViewMainMenuTopPanelPresenter mainMenuTopPanelPresenter)
    {
        (this.iconSettings, this.signalBus, this.touchManager, this.heroGroupPowerService) = (iconSettings, signalBus, touchManager, heroGroupPowerService);
        (this.localizationProvider, this.uiSettings, this.player, this.mainMenuTopPanelPresenter) = (localizationProvider, uiSettings, player, mainMenuTopPanelPresenter);
        (this.chestDataService, this.storyDialogsController) = (chestDataService, storyDialogsController);
        battleRequest = new(this, player, chestDataService, stateChangeController, heroGroupPowerService, popupWindowController, localizationProvider, storyDialogsController);
    }

    public override UiView ViewBase => view;
    public UiViewsMainMenuLocations View => view;
    /// Set while a lesson runs.
    public bool IsAnyTutorialStarted { get; set; }

    public override void Init(UiView view)
    {
        base.Init(view);
        this.view = (UiViewsMainMenuLocations)view;
        view.EnableButtonEffects();
        HideWhatIsStillToCome();
        var (hub, timings) = (ServicesHub.Instance, DataHub.Instance.GameTimings);
        markers = new(View.Locations, player, localizationProvider, iconSettings);
        trialMissions = new(View.Locations, player, storyDialogsController, signalBus);
        scrolling = new(View, markers.GetCurrentViewMarkerMissionItem, uiSettings.AutoScrollTime);
        hand = new(hub.AssetServices.Ui.InstantiateHandIndicator(view.Transform)!, View, timings.DelayShowHandIndicator);
        hand.Rest();
        chestSlots = new(View, chestDataService, localizationProvider, signalBus);

        hub.EventsService.InputEvents.OnAnyTouch.Where(_ => view.IsShow).Subscribe(HearTouch).AddTo(Disposables);
        hub.EventsService.IndicatorEvents.OnRequestPointToBattle.Subscribe(_ => hand.ForceBattle()).AddTo(Disposables);
        View.ButtonBattle.Clicked.Subscribe(_ => RequestStartBattle(null, null, showUpgradeHeroesIfNecessary: true)).AddTo(Disposables);
        signalBus.GetStream<SignalDataReset>().Subscribe(_ => markers.ShowMarkers()).AddTo(Disposables);
        UnSelect();
    }

    /// Ways into parts of the game that are not built. Each part shows its own when it is there.
    void HideWhatIsStillToCome()
    {
        foreach (var way in (ReadOnlySpan<SceneObject>)[
            View.ButtonQuests.SceneObject, View.AdBeforeLevelPanel, View.GetFreeGemsButton.SceneObject, View.CascadeEventWidgetView,
            View.UiViewPvPBattleButton, View.uiViewBattlePassMainMenuPanel, View.TrialOfferContainer])
            way.IsActive = false;
    }

    public override void Select()
    {
        base.Select();
        view.Show(true);
        battleRequest.Reset();
        hand.RestartTimer();
        Open();
        uiUpdater?.Dispose();
        uiUpdater = Streams.Interval(uiSettings.UiUpdateIntervalSeconds).Subscribe(_ => chestSlots.UiUpdate());
        mainMenuTopPanelPresenter.DeActivateTicketsContainer(ECurrencyType.FarmTickets);
        mainMenuTopPanelPresenter.DeActivateTicketsContainer(ECurrencyType.EventTickets);
        View.ButtonBattle.SceneObject.IsActive = true;
    }

    void Open()
    {
        markers.ShowMarkers();
        trialMissions.ShowFigures();
        scrolling.ShowMarker();
        chestSlots.UpdateChestDataInSlots();
        RefreshGroupPower();
        int level = ServicesHub.Instance.LevelService.GetAbsoluteLevelForChapter(player.CurrentChapter, player.CurrentLevel);
        View.CurrentLevelText.Text = $"{localizationProvider.Get("level_on_play_button")} {level + 1}";
    }

    void RefreshGroupPower()
    {
        int recommended = battleRequest.FindNextLocation().RecommendedGroupPower;
        View.GroupPower.Set(heroGroupPowerService.GetGroupPower(), recommended, heroGroupPowerService.SelectMissionDangerType(recommended));
    }

    public override void UnSelect()
    {
        base.UnSelect();
        scrolling.RememberPosition();
        view.Hide();
        hand.Rest();
        markers.ClearCurrentMarkers();
        chestSlots.StopArrival();
        uiUpdater?.Dispose();
    }

    void HearTouch(Vector2 position)
    {
        scrolling.HearTouch();
        hand.HearTouch();
        var touched = touchManager.GetAllTouchedObjects(position);
        markers.HearTouch(thing => touched.Exists(t => t.Transform.IsChildOf(thing.Transform)));
    }

    /// For the battle button, and for other screens that lead into the next battle.
    public void RequestStartBattle(Action? battleConfirmedCallback, Action? battleCancelledCallback, bool showUpgradeHeroesIfNecessary) =>
        battleRequest.Start(battleConfirmedCallback, battleCancelledCallback, showUpgradeHeroesIfNecessary);

    internal void CrashBattleButton()
    {
        View.ButtonBattle.SceneObject.IsActive = false;
        View.ButtonBattleCrashParticles.Play();
    }

    public void SetActiveHandIndicator(bool active) => hand.SetActive(active);
    public void BlockLocationHandsIndicators(bool value) => hand.IsBlocked = value;

    public override void OnBackButtonPressed() => signalBus.Fire<SignalRequestAppQuit>();

    public void Dispose()
    {
        Disposables.Dispose();
        markers.Dispose();
        scrolling.Dispose();
        chestSlots.Dispose();
        uiUpdater?.Dispose();
    }
}
