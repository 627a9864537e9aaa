using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Composition;

/// The screens: each a view, found by the file that names its class, and the presenter that drives it. Later ones lie on top.
public sealed class MainSceneUiInstaller : Installer
{
    protected override void InstallBindings()
    {
        InitializationProfiling.Log("MainSceneUiInstaller.InstallBindings() start");
        if (ExtensionsUi.GetCanvas("CanvasSplash") is { } splash)
            BindLoading(splash);
        if (ExtensionsUi.GetCanvas("CanvasUi") is { } screens)
            BindScreens(screens);
        else
            Log.Error("[MainSceneUiInstaller] CanvasUi not found");
        if (ExtensionsUi.GetCanvas("CanvasUiFx") is { } effects)
            BindEffects(effects);
        InitializationProfiling.Log("MainSceneUiInstaller.InstallBindings() end");
    }

    /// The view is on screen already.
    void BindLoading(Canvas canvas)
    {
        var view = canvas.GetComponentInChildren<UiViewLoadingStart>()!;
        Container.Inject(view);
        Container.Instance(view);
        Container.BindPresenter<UiViewLoadingStartPresenter>();
    }

    void BindScreens(Canvas canvas)
    {
        Bind<UiViewsMainMenuButtonsBar, UiViewsMainMenuButtonsBarPresenter>(canvas);
        Bind<UiViewPopupSettings, UiViewPopupSettingsPresenter>(canvas);
        Bind<UiViewPopupCardInfo, UiViewPopupCardInfoPresenter>(canvas);
        Bind<UiViewMainMenu, UiViewMainMenuPagePresenter>(canvas);
        Bind<UiViewMainMenuTopPanel, UiViewMainMenuTopPanelPresenter>(canvas);

        Bind<UIViewCardSelectContainer, UiViewsIngameCardSelectPresenter>(canvas);
        Bind<UiViewsIngameMain, UiViewsIngameMainPresenter>(canvas);
        Bind<UiViewInGamePause, UiViewInGamePausePresenter>(canvas);
        Container.Single<AdAfterLevelRewardController>();
        Bind<UiViewsIngameResultWin, UiViewsIngameResultWinPresenter>(canvas);
        Bind<UiViewsIngameResultLose, UiViewsIngameResultLosePresenter>(canvas);
        Bind<UiViewsIngameResultEvent, UiViewsIngameResultEventPresenter>(canvas);
        Bind<UiViewRevive, UiViewRevivePresenter>(canvas);
        Bind<UiViewDialog, UiViewDialogPresenter>(canvas);

        Container.Single<UiViewInGameHardShopPresenter>();

        Container.BindTransientViewPresenter<UiViewCardsUpgrade, UiViewCardsUpgrade.Factory, UiViewCardsUpgradePresenter>(ViewTemplates.Of<UiViewCardsUpgrade>(), canvas);

        Container.Single<UiSchemeMainMenu>();
        Container.Single<UiSchemeInGame>();
        Container.Single<CanvasProvider>(canvas);
        Container.Single<WindowsController>();
        Container.Single<UIManagerService>();
        Container.Single<UIViewRegistryService>();
    }

    void BindEffects(Canvas canvas)
    {
        Container.Single<CurrencyStream>(canvas.Transform);
        Bind<UiFxView, UiFxViewPresenter>(canvas);
    }

    void Bind<TView, TPresenter>(Canvas canvas) where TView : UiView where TPresenter : class =>
        Container.BindViewPresenter<TView, TPresenter>(ViewTemplates.Of<TView>(), canvas);
}
