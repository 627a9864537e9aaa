using Brakkel.Composition;
using Brakkel.UI;
using Modules.Adverts;
using Modules.General.Abstraction;
using Modules.Injection;
using R3;

namespace Brakkel.Ads;

/// <summary>Hides the banner on screens that need the whole window, and tells when it is visible.</summary>
public sealed class AdBannerService(SignalBus signalBus) : IInitializable, IDisposable
{
    const string CardsLock = "cards", MenuLock = "menu", ResultLock = "result", AdChestLock = "ad_chest", PauseLock = "pause", ErrorLock = "error", ShopLoadingLock = "shop_loading";

    readonly CompositeDisposable disposables = [];

    public event Action<bool>? OnUpdateBannerVisability;

    public void Initialize()
    {
        signalBus.GetStream<SignalShowView>().Subscribe(static signal => Tell(signal.View, static (manager, reason) => manager.LockAd(AdModule.Banner, reason))).AddTo(disposables);
        signalBus.GetStream<SignalHideView>().Subscribe(static signal => Tell(signal.View, static (manager, reason) => manager.UnlockAd(AdModule.Banner, reason))).AddTo(disposables);
        signalBus.GetStream<SignalServiceInitialized>().Take(1).Subscribe(_ => WatchBanner()).AddTo(disposables);
    }

    public void Dispose() => disposables.Dispose();

    static void Tell(UiView? view, Action<IAdvertisingManager, string> change)
    {
        if (AdvertisingManager.Instance is { } manager && ReasonOf(view) is { } reason)
            change(manager, reason);
    }

    static string? ReasonOf(UiView? view) => view switch
    {
        UIViewCardSelectContainer => CardsLock,
        UiViewMainMenu => MenuLock,
        UiViewsIngameResultLose or UiViewsIngameResultWin or UiViewsIngameResultEvent => ResultLock,
        UiViewAdOfferChestInfo => AdChestLock,
        UiViewInGamePause => PauseLock,
        UIViewPopupError => ErrorLock,
        UiViewPopupShopLoading => ShopLoadingLock,
        _ => null,
    };

    void WatchBanner()
    {
        if (AdvertisingManager.Instance is not { } manager)
            return;
        manager.OnAdShow += (module, result) =>
        {
            if (module == AdModule.Banner && result == AdActionResultType.Success)
                OnUpdateBannerVisability?.Invoke(true);
        };
        manager.OnAdHide += (module, _) =>
        {
            if (module == AdModule.Banner)
                OnUpdateBannerVisability?.Invoke(false);
        };
    }
}
