using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Platform;
using Brakkel.UI;
using Modules.Injection;

namespace Brakkel.Gallery;

/// <summary>The menu's map with the game's own window and popup services around it.</summary>
sealed class ScreenStand : Component
{
    readonly DiContainer container = new();

    public static ScreenStand Open()
    {
        return new SceneObject("Screens").AddComponent<ScreenStand>();
    }

    public T Get<T>() where T : class => container.Resolve<T>();

    protected override void WhenCreated()
    {
        Signals.DeclareProjectSignals(container.Signals);
        container.Single<LocalizationProvider>().Order(-100);
        container.Single<LocalizationSetter>().Order(-100);
        container.Single(() => new SceneObject("Async").AddComponent<AsyncProcessor>());
        container.Instance(Assets.Load<UiSettings>("Data/Ui/Data_UiSettings")!);
        container.Instance(Assets.Load<IconSettings>("Data/Ui/Data_Icons")!);
        container.Instance(new FarmLevelsData { BuyTicketsPrice = 30, BuyTicketsCount = 5 });
        container.Instance(new EventModeData { BuyTicketsPrice = 50, BuyTicketsCount = 10 });

        var canvas = AddCanvas("CanvasUi", 0);
        container.BindViewPresenter<SampleMap, MapScreen>(SampleView.Template<SampleMap>("map"), canvas);
        container.BindViewPresenter<SampleSettings, SettingsWindow>(SampleView.Template<SampleSettings>("settings"), canvas);
        container.BindViewPresenter<SampleQuests, QuestsWindow>(SampleView.Template<SampleQuests>("quests"), canvas);
        container.BindViewPresenter<SampleBanner, BannerWindow>(SampleView.Template<SampleBanner>("banner"), canvas);
        container.BindTransientViewPresenter<SampleRate, SampleRate.Factory, RateWindow>(SampleView.Template<SampleRate>("rate"), canvas);
        container.Single<UiSchemeMainMenu>();
        container.Single<UiSchemeInGame>();
        container.Single<UIManagerService>();
        container.Single<UIViewRegistryService>().Order(-50);
        container.Single<BackButtonDispatcher>();

        container.Single<PopupWindowController>(AddCanvas("CanvasPopupUi", 10));
        BindPopup<UiViewPopupsConfirm, UiViewPopupsConfirm.Factory>();
        BindPopup<UiViewPopupUpgradeHero, UiViewPopupUpgradeHero.Factory>();
        BindPopup<UiViewPopupLackCurrency, UiViewPopupLackCurrency.Factory>();
        BindPopup<UiViewPopupShopLoading, UiViewPopupShopLoading.Factory>();
        BindPopup<UIViewPopupError, UIViewPopupError.Factory>();
        BindPopup<UiViewPopupBuyTickets, UiViewPopupBuyTickets.Factory>();
        BindPopup<UiViewPopupEventEnded, UiViewPopupEventEnded.Factory>();
        container.Start();
    }

    static Canvas AddCanvas(string name, int order)
    {
        var canvas = RectTransform.New(name).SceneObject.AddComponent<Canvas>();
        canvas.SortingOrder = order;
        canvas.SceneObject.AddComponent<CanvasMatcher>();
        return canvas;
    }

    void BindPopup<TView, TFactory>() where TView : UiView where TFactory : ViewFactory<TView>, new() =>
        container.BindViewFactory<TView, TFactory>(Screens.Find(typeof(TView).Name)!.GetComponent<TView>()!);

    protected override void WhenUpdated() => container.Signals.Tick();
    protected override void WhenDestroyed() => container.Dispose();
}
