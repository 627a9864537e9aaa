using Brakkel.Commerce;
using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Brakkel.UI;

/// <summary>An offer in the shop that is sold for real money.</summary>
public class ShopOfferSlotItem : UiViewCanvasGroup
{
    static readonly int active = Animator.Id("Active");

    [Bound] public Animator ShopOfferAnimator = null!;
    [Bound] public Label Timer = null!, TextPrice = null!, TextTitle = null!;
    [Bound] public Button SelectOfferButton = null!;
    [Bound] public OfferRewardItemCollection OfferRewardItemCollection = null!;
    /// <summary>The discount on the badge.</summary>
    [Bound] public Label ExtraBadge = null!;
    [Bound] public SceneObject Badge = null!;
    [Bound] public Label OldPrice = null!;
    [Bound] public SceneObject CheckMark = null!;
    [Bound] public Label PurchasedCompleteText = null!;
    [Bound] public Image HeroArt = null!;
    [Bound] public SceneObject HeroArtContainer = null!, HeroArtBackContainer = null!;
    [Bound] public Dictionary<ColorOfferType, SceneObject> BackgroundColors = [], BadgeColor = [], ShopTitleColor = [];
    [Bound] public Label HeroCount = null!;

    public DateTime ExpiredTime { get; private set; }
    public ShopSlotItemDto SlotItemDto { get; private set; } = null!;

    /// <summary>Shows an offer. When there is no product at the full price, twice the current price is shown as the full one.</summary>
    public void SetOffer(string title, IStoreItem? storeItem, IStoreItem? fullPriceStoreItem, DateTime expiredTime, ShopSlotItemDto slotItemDto)
    {
        TextTitle.Text = title;
        ExpiredTime = expiredTime;
        UpdatePrices(storeItem, fullPriceStoreItem);
        UpdateSale(storeItem, fullPriceStoreItem);
        SlotItemDto = slotItemDto;
    }

    public void UpdatePrices(IStoreItem? storeItem, IStoreItem? fullPriceStoreItem) =>
        (TextPrice.Text, OldPrice.Text, _) = SalePrice.Of(storeItem, fullPriceStoreItem, usual: storeItem);

    public void UpdatePrices(IStoreItem? storeItem) => UpdatePrices(storeItem, null);

    /// <summary>Updates the badge with the discount. It is hidden while the store has no prices to compare.</summary>
    public void UpdateSale(IStoreItem? storeItem, IStoreItem? fullPriceStoreItem)
    {
        Badge.IsActive = storeItem.GetCustomPrice() > 0 && (fullPriceStoreItem ?? storeItem).GetCustomPrice() > 0;
        if (Badge.IsActive)
            ExtraBadge.Text = SalePrice.Of(storeItem, fullPriceStoreItem, usual: storeItem).Discount;
    }

    public void TurnOffPlusView()
    {
        foreach (var reward in OfferRewardItemCollection.GetItems())
            reward.PlusMarkerObject.IsActive = reward.VfxGlowObject.IsActive = false;
    }

    /// <summary>Makes the offer available, or shows it as bought.</summary>
    public void SetOfferActive(bool isActive)
    {
        SelectOfferButton.IsInteractable = isActive;
        CheckMark.IsActive = PurchasedCompleteText.SceneObject.IsActive = !isActive;
        if (isActive)
            return;
        ShopOfferAnimator.SetBool(active, true);
        foreach (var reward in OfferRewardItemCollection.GetItems())
            reward.TurnOff();
    }

    public void TurnOffHeroArtContainers()
    {
        HeroArtContainer.IsActive = HeroArtBackContainer.IsActive = false;
        HeroArt.SceneObject.IsActive = false;
    }
}
