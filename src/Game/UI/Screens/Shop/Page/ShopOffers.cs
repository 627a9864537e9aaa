using Brakkel.Commerce;
using Brakkel.Engine;
using Brakkel.Events;
using Modules.General.Abstraction;
using R3;

namespace Brakkel.UI;

/// <summary>The offers that the shop sells for real money for a limited time.</summary>
sealed class ShopOffers(
    UiViewShop view, ShopTill till, ShopOfferService shopOfferService, IIAPController iapController, ShowRewardsService showRewardsService, OfferRewards offerRewards,
    ILocalizationProvider localizationProvider, IconSettings iconSettings, IEventsService eventsService)
{
    CollectionShopOfferSlotItems Slots => view.CollectionOffersShopItems;

    public void Listen()
    {
        var offers = eventsService.OfferEvents;
        offers.OnShopOfferInitialized.Subscribe(_ => ConfigureOffers()).AddTo(view);
        offers.OnSlotItemUpdated.Subscribe(CreateShopSlotItem).AddTo(view);
        offers.OnSlotItemExpired.Subscribe(expired => Remove(expired.SlotId)).AddTo(view);
    }

    void ConfigureOffers()
    {
        Slots.Clear();
        shopOfferService.GetActiveSlotOffers().ForEach(CreateShopSlotItem);
    }

    void Remove(string slotId)
    {
        if (Slots.GetItems().Find(s => s.SlotItemDto.SlotItemVo.SlotId == slotId) is { } slot)
            Slots.RemoveItem(slot);
    }

    void CreateShopSlotItem(ShopSlotItemDto item)
    {
        var (slot, offer) = (Slots.AddItem(), item.OfferModel);
        slot.EnableButtonEffects();
        slot.SetOffer(localizationProvider.Get(offer.Id + "_title"), ProductOf(item), FullPriceOf(item), item.SlotItemVo.SlotStartDate.AddHours(item.SlotLifeTime), item);
        slot.SelectOfferButton.Clicked.Subscribe(_ => OnOfferClicked(item)).AddTo(slot);
        Show(slot.BackgroundColors, offer.BackgroundColor);
        Show(slot.BadgeColor, offer.BadgeColor);
        Show(slot.ShopTitleColor, offer.ShopTitleColor);
        if (offer.HeroSpriteArt is { } art)
            (slot.HeroArt.Sprite, slot.HeroCount.Text) = (art, $"x{offer.GetCountHeroInReward()}");
        else
            slot.TurnOffHeroArtContainers();
        offerRewards.Show(slot.OfferRewardItemCollection, offer.OfferRewards, iconSettings.GetCurrencyShopIcon);
        slot.TurnOffPlusView();
        UpdateSlot(slot);
        if (item.SlotItemVo.IsBought)
            slot.SetOfferActive(false);

        static void Show(Dictionary<ColorOfferType, SceneObject> looks, ColorOfferType color)
        {
            if (color == ColorOfferType.None)
                return;
            foreach (var (key, look) in looks)
                look.IsActive = key == color;
        }
    }

    IStoreItem? ProductOf(ShopSlotItemDto item) => iapController.GetStoreItem(item.OfferModel.GetCurrentStoreProductId(item.SlotItemVo.SlotStartDate));
    IStoreItem? FullPriceOf(ShopSlotItemDto item) => iapController.GetStoreItem(item.OfferModel.StoreProductIdFullPrice);

    /// <summary>Updates the remaining times and the prices.</summary>
    public void UiUpdate() => Slots.GetItems().ForEach(UpdateSlot);

    void UpdateSlot(ShopOfferSlotItem slot)
    {
        slot.Timer.Text = localizationProvider.TimeLeft(slot.ExpiredTime - Clock.Now);
        slot.UpdatePrices(ProductOf(slot.SlotItemDto), FullPriceOf(slot.SlotItemDto));
        slot.UpdateSale(ProductOf(slot.SlotItemDto), FullPriceOf(slot.SlotItemDto));
    }

    /// <summary>Buys the offer, unless it has already been bought. Offers stay visible after the purchase.</summary>
    void OnOfferClicked(ShopSlotItemDto item)
    {
        if (!item.SlotItemVo.IsBought)
            till.TryBuyForRealMoney(item.OfferModel.GetCurrentStoreProductId(item.SlotItemVo.SlotStartDate), () => ApplyOfferReward(item));
    }

    /// <summary>Gives the rewards. The offer is shown as bought once the player has seen all of them.</summary>
    void ApplyOfferReward(ShopSlotItemDto item)
    {
        showRewardsService.ShowAndApplyRewards(item.OfferModel.OfferRewards, () =>
        {
            if (Slots.GetItems().Find(s => s.SlotItemDto.SlotItemVo == item.SlotItemVo) is { } slot)
                slot.SetOfferActive(false);
            else
                Log.Error("There is no slot in collection. Argument exception");
        });
        shopOfferService.BuyShopOffer(item);
    }
}
