using Brakkel.Engine;
using Brakkel.UI;
using Modules.Injection;

namespace Brakkel.Composition;

/// <summary>Binds the popups, which can appear in any state of the game.</summary>
public sealed class PopupUiInstaller(Canvas CanvasPopupUi) : Installer
{
    protected override void InstallBindings()
    {
        InitializationProfiling.Log("PopupUiInstaller.InstallBindings() start");
        Container.Single<PopupWindowController>(CanvasPopupUi);
        Bind<UiViewPopupsConfirm, UiViewPopupsConfirm.Factory>();
        Bind<UiViewPopupUpgradeHero, UiViewPopupUpgradeHero.Factory>();
        Bind<UiViewPopupLackCurrency, UiViewPopupLackCurrency.Factory>();
        Bind<UiViewPopupShopLoading, UiViewPopupShopLoading.Factory>();
        Bind<UIViewPopupError, UIViewPopupError.Factory>();
        Bind<UiViewPopupBuyTickets, UiViewPopupBuyTickets.Factory>();
        Bind<UiViewPopupEventEnded, UiViewPopupEventEnded.Factory>();
        InitializationProfiling.Log("PopupUiInstaller.InstallBindings() end");
    }

    void Bind<TView, TFactory>() where TView : UiView where TFactory : ViewFactory<TView>, new() => Container.BindViewFactory<TView, TFactory>(ViewTemplates.Of<TView>());
}
