using Brakkel.Analytics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.UI;
using Modules.General.Abstraction;
using Modules.Injection;
using R3;
using IInitializable = Modules.Injection.IInitializable;

namespace Brakkel.Commerce;

/// <summary>The offer that stops adverts from appearing by themselves. Those that the player asks for remain. Also sold during battles.</summary>
public sealed class NoAdsOffer(
    OfferService offerService, Checkout checkout, IAPStatService iapStatService, ShowRewardsService showRewardsService, SignalBus signalBus,
    IEventsService events) : IInitializable, IDisposable
{
    const string NoAdsOfferId = "no_ads", AnalyticsPlacementId = "no_ads_in_game", LockReason = NoAdsOfferId;

    readonly CompositeDisposable subscriptions = [];

    public bool IsActive => offerService.TriggeredOffersVo.ActiveOffers.Exists(static o => o.OfferId == NoAdsOfferId);

    bool IsBought => DataHub.Instance.OfferData.Offers.Find(static o => o.Id == NoAdsOfferId) is { } offer && iapStatService.IsProductPurchased(offer.StoreProductId);

    public void Initialize()
    {
        signalBus.GetStream<SignalServiceInitialized>().Take(1).Where(_ => IsBought).Subscribe(_ => StopAdverts()).AddTo(subscriptions);
        events.OfferEvents.OnOfferBought.Where(static offer => offer.Id == NoAdsOfferId).Subscribe(_ => StopAdverts()).AddTo(subscriptions);
    }

    public void Dispose() => subscriptions.Dispose();

    static void StopAdverts()
    {
        var adverts = Core.Services.GetRequiredService<IAdvertisingManager>();
        adverts.LockAd(AdModule.Interstitial, LockReason);
        adverts.LockAd(AdModule.Banner, LockReason);
    }

    /// <summary>Buys the offer during a battle. Calls back when the battle can continue, but not when the offer isn't active.</summary>
    public void Buy(Action complete)
    {
        if (!IsActive)
            return;
        var offer = offerService.GetOfferModelById(NoAdsOfferId);
        checkout.Buy(offer.StoreProductId, product =>
        {
            showRewardsService.ShowAndApplyRewards(offer.OfferRewards, complete);
            offerService.BuyOffer(offer);
            PurchaseEventsHelper.SendIapAnalytics(product.Identifier, AnalyticsPlacementId);
            UiSounds.Play("ui_buy_rare");
        }, failed: complete);
    }
}
