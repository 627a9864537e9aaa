using Brakkel.Engine;

namespace Brakkel.UI;

/// The page on which all is sold.
public class UiViewShop : UiViewCanvasGroup
{
    [Bound] public Label TextTimeLeft = null!;
    [Bound] public CollectionShopSlotItems CollectionSoftSlotItems = null!, CollectionHardSlotItems = null!,
        CollectionDailyDealsSlotChestItems = null!, CollectionDailyDealsSlotCardsItems = null!;
    [Bound] public CollectionShopOfferSlotItems CollectionOffersShopItems = null!;
    [Bound] public ShopChestCollection VerticalShopChestCollection = null!, HorizontalShopChestCollection = null!;
    [Bound] public ScrollList ScrollRect = null!;
    [Bound] public AdChestPanel AdChestPanel = null!;
    [Bound] public Transform AdChestContainer = null!;
    /// New deals for an advert, or the time until then.
    [Bound] public Button updateDailyDealsForAdsButton = null!;
    [Bound] public Label TextTimerDailyAds = null!;
    [Bound] public SceneObject DailyAdsButtonTimerContainer = null!, DailyAdsButtonMainContainer = null!, DailyAdsButtonMain = null!;
    [Bound] public SceneObject LockPageOverlay = null!;
    [Bound] public UiViewShopBattlePassPanel UiViewShopBattlePassPanel = null!;
    [Bound] public SceneObject BattlePassContainer = null!;

    /// While a purchase runs.
    public void LockPage() => SetLocked(true);
    public void UnlockPage() => SetLocked(false);

    void SetLocked(bool isLocked) => (LockPageOverlay.IsActive, CanvasGroup.IsInteractable) = (isLocked, !isLocked);
}
