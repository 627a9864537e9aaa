using Brakkel.Analytics;
using Brakkel.Commerce;
using Brakkel.Composition;
using Brakkel.Meta;
using Modules.Injection;

namespace Brakkel.UI;

/// <summary>Opens a chest in its slot at once for gems.</summary>
public sealed class ChestForGems(
    RewardGiver rewardGiver, ShowRewardsService showRewardsService, IPlayerResourceService playerResourceService, IPopupWindowController popupWindowController,
    IconSettings iconSettings, SignalBus signalBus)
{
    const string AnalyticsPlacementName = "chest_open_speedup", ProductName = "chest_open_speedup";

    /// <summary>Opens the chest. When the player doesn't have enough gems, offers to open the shop instead.</summary>
    public void Open(Guid guid, int price)
    {
        if (!playerResourceService.HasResources(ECurrencyType.Hard, price, out _))
        {
            popupWindowController.ShowPopupLackCurrency(iconSettings.GetCurrencySingleIcon(ECurrencyType.Hard), () => signalBus.Fire(new SignalShopShow(EShopSections.Hard)), null);
            return;
        }
        var given = rewardGiver.OpenSlot(guid);
        playerResourceService.RemoveCurrency(ECurrencyType.Hard, price);
        showRewardsService.Show(given, () => signalBus.LetFly(given.Money));
        PurchaseEventsHelper.SendIngamePurchaseAnalytics(ProductName, AnalyticsPlacementName);
        UiSounds.Play("ui_buy_common");
    }
}
