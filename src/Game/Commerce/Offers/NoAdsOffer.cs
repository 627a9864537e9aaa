using Brakkel.Analytics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.UI;
using Modules.General.Abstraction;
using R3;
using IInitializable = Brakkel.Composition.IInitializable;

namespace Brakkel.Commerce;

/// Ends the adverts that come by themselves. Those that the player asks for stay. It is sold in battle too, which waits meanwhile.
public sealed class NoAdsOffer(
    OfferService offerService, IIAPController iapController, IAPStatService iapStatService, ShowRewardsService showRewardsService,
    IPopupWindowController popupWindowController, SignalBus signalBus) : IInitializable, IDisposable
{
    const string NoAdsOfferId = "no_ads", AnalyticsPlacementId = "no_ads_in_game", LockReason = NoAdsOfferId;

    readonly CompositeDisposable subscriptions = [];
    bool isBuying;

    public bool IsActive => offerService.TriggeredOffersVo.ActiveOffers.Exists(static o => o.OfferId == NoAdsOfferId);

    bool IsBought => DataHub.Instance.OfferData.Offers.Find(static o => o.Id == NoAdsOfferId) is { } offer && iapStatService.IsProductPurchased(offer.StoreProductId);

    public void Initialize()
    {
        signalBus.GetStream<SignalServiceInitialized>().Take(1).Where(_ => IsBought).Subscribe(_ => StopAdverts()).AddTo(subscriptions);
        ServicesHub.Instance.EventsService.OfferEvents.OnOfferBought.Where(static offer => offer.Id == NoAdsOfferId).Subscribe(_ => StopAdverts()).AddTo(subscriptions);
    }

    public void Dispose() => subscriptions.Dispose();

    static void StopAdverts()
    {
        var adverts = Core.Services.GetRequiredService<IAdvertisingManager>();
        adverts.LockAd(AdModule.Interstitial, LockReason);
        adverts.LockAd(AdModule.Banner, LockReason);
    }

    /// In a battle. Calls back when it goes on.
    public void Buy(Action complete)
    {
        if (isBuying || !IsActive)
            return;
        isBuying = true;
        var offer = offerService.GetOfferModelById(NoAdsOfferId);
        signalBus.Fire(new SignalGamePause(IsPause: true, ShowPauseMenu: false));
        iapController.PurchaseItem(offer.StoreProductId, result =>
        {
            if (!result.IsSucceeded)
            {
                popupWindowController.ShowPaymentError(result.Message ?? "", Resume);
                return false;
            }
            showRewardsService.ShowAndApplyRewards(offer.OfferRewards, Resume);
            offerService.BuyOffer(offer);
            PurchaseEventsHelper.SendIapAnalytics(result.StoreItem!.Identifier, AnalyticsPlacementId);
            UiSounds.Play("ui_buy_rare");
            return true;
        }, showErrorWindow: false);

        void Resume()
        {
            isBuying = false;
            signalBus.Fire(new SignalGamePause(IsPause: false, ShowPauseMenu: true));
            complete();
        }
    }
}
