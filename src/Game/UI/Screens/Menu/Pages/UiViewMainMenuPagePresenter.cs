using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// Shows one page of the menu at a time. Whoever wants another one asks with <see cref="SignalShowPage"/> or <see cref="SignalShopShow"/>.
public sealed class UiViewMainMenuPagePresenter(
    UiSchemeMainMenu scheme,
    UiViewsPageLocationsPresenter uiViewsPageLocationsPresenter,
    UiViewsMainMenuCardsPagePresenter uiViewsMainMenuCardsPagePresenter,
    UiViewMainMenuFakePagePresenter fakePagePresenter) : UiPresenter<UiViewMainMenu>
{
    readonly Dictionary<MainMenuPageType, IMainMenuPage> viewToPresenters = new()
    {
        [MainMenuPageType.Location] = uiViewsPageLocationsPresenter,
        [MainMenuPageType.CardSelection] = uiViewsMainMenuCardsPagePresenter,
        [MainMenuPageType.FakeScreen] = fakePagePresenter,
    };
    IMainMenuPage? currentMainMenuPagePresenter;
    MainMenuPageType currentMainMenuPage;
    CurrentLevelData? lastStartedLevelData;

    public UiViewsPageLocationsPresenter UiViewsPageLocationsPresenter => uiViewsPageLocationsPresenter;
    public UiViewsMainMenuCardsPagePresenter UiViewsMainMenuCardsPagePresenter => uiViewsMainMenuCardsPagePresenter;

    public override void Initialize()
    {
        base.Initialize();
        scheme.AddPresenter<UiViewMainMenuPagePresenter>();
        // Fingers move the map, and press the tabs to turn pages.
        View.HorizontalScrollRect.IsOn = false;
        foreach (var (type, page) in viewToPresenters)
            page.Init(View.MainMenuToView[type]);

        var (hub, events) = (ServicesHub.Instance, ServicesHub.Instance.EventsService);
        OnShow.Subscribe(_ => ShowFirstPage()).AddTo(Disposables);
        OnHide.Subscribe(_ => (currentMainMenuPagePresenter, currentMainMenuPage) = (null, MainMenuPageType.None)).AddTo(Disposables);
        events.LevelEvents.LevelStarted.Subscribe(_ => lastStartedLevelData = hub.LevelService.CurrentLevelData).AddTo(Disposables);
        events.PlayerEvents.OnGoToEvents.Subscribe(_ => _signalBus.Fire(new SignalShowPage(MainMenuPageType.Farm))).AddTo(Disposables);
        _signalBus.GetStream<SignalShowPage>().Subscribe(OnSignalShowPage).AddTo(Disposables);
        _signalBus.GetStream<SignalShopShow>().Subscribe(OnShowShopPage).AddTo(Disposables);
    }

    void OnSignalShowPage(SignalShowPage signal) => SelectPage(signal.MainMenuPageType);
    void OnShowShopPage(SignalShopShow signal) => _signalBus.Fire(new SignalShowPage(MainMenuPageType.Shop));

    /// The player comes back to where the last battle began.
    void ShowFirstPage()
    {
        var type = lastStartedLevelData?.LevelType ?? LevelType.Campaign;
        lastStartedLevelData = null;
        if (type is LevelType.Campaign)
            SelectPage(MainMenuPageType.Location);
        else if (type is LevelType.Farm or LevelType.Event)
            SelectPage(MainMenuPageType.Farm);
    }

    public void SelectPage(MainMenuPageType type)
    {
        if (type == currentMainMenuPage)
            return;
        if (!View.PageNumberToView.Contains(type))
        {
            Log.Error($"There is no page type {type}");
            type = View.PageNumberToView[0];
        }
        currentMainMenuPagePresenter?.UnSelect();
        currentMainMenuPagePresenter = viewToPresenters.GetValueOrDefault(type, fakePagePresenter);
        currentMainMenuPagePresenter.Select();
        currentMainMenuPage = type;
        _signalBus.Fire(new SignalPageShowed(type));
    }

    public UiView GetView(MainMenuPageType type) => View.MainMenuToView[type];
    public UiView GetPageByType(MainMenuPageType type) => GetView(type);
}
