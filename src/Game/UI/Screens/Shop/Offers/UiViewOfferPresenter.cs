using Brakkel.Analytics;
using Brakkel.Commerce;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Modules.General.Abstraction;
using R3;

namespace Brakkel.UI;

/// Sells one of the offers that run. Its price may fall while the player looks at it.
public sealed class UiViewOfferPresenter(
    IIAPController iapController, Checkout checkout, OfferService offerService, ShowRewardsService showRewardsService, IconSettings iconSettings, OfferRewards offerRewards,
    IEventsService events)
    : UiPresenter<UiViewOfferContainer>, IOfferPopup, IBackButtonHandler
{
    const string AnalyticsPlacementId = "popup_offerid";
    const int MaxRewardsToShowForPack = 5;

    /// Null once it is bought, or over.
    OfferModel? currentOffer;
    DateTime startDateTime;
    /// One purchase is asked for at each showing.
    bool hasBuyButtonClick;

    public Action? OnDeclined { get; set; }

    public override void Initialize()
    {
        // Only buttons that can be seen then will be heard.
        var packs = View.Offers.Values.OfType<UiViewOfferPack>().ToList();
        SetLooksActive(true);
        base.Initialize();
        SetLooksActive(false);
        View.EnableButtonEffects();
        View.RegisterBuyButtonCallBack(Buy);
        View.RegisterPackViewBuyButtonCallBack(Buy);
        View.RegisterCloseButtonCallBack(Decline);
        foreach (var pack in packs)
        {
            pack.AndMore.Clicked.Subscribe(_ => ShowWholePack(pack)).AddTo(Disposables);
            pack.PackViewCloseButton.Clicked.Subscribe(_ => pack.PackView.IsActive = false).AddTo(Disposables);
        }
        Streams.Interval(1, realTime: true).Where(_ => IsShow()).Subscribe(_ => UiUpdate()).AddTo(Disposables);
        View.Hide();

        void SetLooksActive(bool isActive)
        {
            foreach (var look in View.Offers.Values)
                look.SceneObject.IsActive = isActive;
            packs.ForEach(pack => pack.PackView.IsActive = isActive);
        }
    }

    public bool IsOfferReadyToShow(OfferModel offer) => iapController.GetStoreItem(offer.StoreProductId) is not null;

    public void ShowOffer(OfferModel offer, DateTime startDate)
    {
        (currentOffer, startDateTime, hasBuyButtonClick) = (offer, startDate, false);
        View.SetCurrentOfferType(offer.ViewOfferType);
        View.Transform.SetAsLastSibling();
        Show();
        var view = View.CurrentOfferView!;
        view.FadeIn();
        view.BackImage.Switch(offer.HeroSpriteArt is not null);
        view.BackImage.Paint(offer.HeroSpriteArt);
        view.OfferTittle.Text = Translate($"{offer.Id}_title".Replace(' ', '_'));
        bool isPack = offer.ViewOfferType == ViewOfferType.NewPack;
        ShowRewards(view.OfferRewardItemCollection, isPack ? offer.OfferRewards.Take(MaxRewardsToShowForPack) : offer.OfferRewards);
        if (view is UiViewOfferPack pack)
            pack.PackView.IsActive = false;
        UiUpdate();
        offerService.ShowOffer(offer);
        events.Tell(CustomEventName.OfferShown, new() { [CustomEventParamsName.OfferShownId] = offer.Id });
    }

    void ShowWholePack(UiViewOfferPack pack)
    {
        if (currentOffer is null)
            return;
        pack.PackView.IsActive = true;
        ShowRewards(pack.PackRewardItemCollection, currentOffer.OfferRewards);
    }

    /// A plus stands between one and the next. Chests need none before them.
    void ShowRewards(OfferRewardItemCollection list, IEnumerable<RewardData> rewards)
    {
        offerRewards.Show(list, rewards, iconSettings.GetCurrencySingleIcon);
        if (rewards.FirstOrDefault() is { Type: not RewardType.Chest })
            list.GetItems()[0].PlusMarkerObject.IsActive = false;
    }

    /// Prices may still be on their way from the store, or have changed.
    void UiUpdate()
    {
        if (currentOffer is not { } offer || View.CurrentOfferView is not { } view)
            return;
        // Whoever is in the store already may still buy it.
        if (!checkout.IsBuying && !offerService.GetActivatedOffers().Contains(offer))
        {
            (OnDeclined, currentOffer) = (null, null);
            Hide();
            return;
        }
        var end = offer.GetShownExpiry(startDateTime);
        view.TimerContainer.IsActive = end is not null;
        view.TimerText.Text = end is null ? "" : Localization.TimeLeft(end.Value - Clock.Now);
        var price = SalePrice.Of(iapController.GetStoreItem(offer.GetCurrentStoreProductId(startDateTime)),
            iapController.GetStoreItem(offer.StoreProductIdFullPrice), iapController.GetStoreItem(offer.StoreProductId));
        (view.Price.Text, view.PriceWithOutDiscount.Text, view.Discount.Text) = price;
        if (view is UiViewOfferPack pack)
            (pack.PackPrice.Text, pack.PackPriceWithOutDiscount.Text, pack.PackDiscount.Text) = price;
    }

    void Buy()
    {
        if (hasBuyButtonClick || currentOffer is not { } offer)
            return;
        // Without a connection the player may try again.
        hasBuyButtonClick = iapController.IsInitialized;
        checkout.Buy(offer.GetCurrentStoreProductId(startDateTime), product => Complete(offer, product));
    }

    void Complete(OfferModel offer, IStoreItem product)
    {
        (OnDeclined, currentOffer) = (null, null);
        showRewardsService.ShowAndApplyRewards(offer.OfferRewards, () =>
        {
            if (IsShow())
                Hide();
        });
        offerService.BuyOffer(offer);
        PurchaseEventsHelper.SendIapAnalytics(product.Identifier, AnalyticsPlacementId);
        UiSounds.Play("ui_buy_rare");
    }

    void Decline()
    {
        var declined = OnDeclined;
        OnDeclined = null;
        declined?.Invoke();
        Hide();
    }

    public bool OnBackButtonPressed()
    {
        Decline();
        return true;
    }
}
