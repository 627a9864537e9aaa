using Brakkel.Analytics;
using Brakkel.Commerce;
using Brakkel.Composition;
using Brakkel.Engine;
using Modules.Injection;
using R3;

namespace Brakkel.UI;

/// <summary>The packs of coins that are sold for gems, and the packs of gems that are sold for real money.</summary>
sealed class ShopPacks(
    UiViewShop view, ShopTill till, GemPacks gemPacks, IIAPController iapController, UiViewShopConfirmBuyPresenter confirmBuyPresenter,
    ShowRewardsService showRewardsService, ILocalizationProvider localizationProvider, IconSettings iconSettings, SignalBus signalBus)
{
    const string AnalyticsPlacementId = "store", HardPack = "hard_pack";

    public void Init()
    {
        InitSoftPacks();
        gemPacks.Show(view.CollectionHardSlotItems, iapController.AllStoreItems.Select(static i => i.Identifier).Where(static id => id.Contains(HardPack, StringComparison.Ordinal)),
            (productId, pack) => till.TryBuyForRealMoney(productId, () => Give(pack.AsRewardData())));
    }

    void InitSoftPacks()
    {
        view.CollectionSoftSlotItems.Clear();
        foreach (var (id, pack) in DataHub.Instance.ShopData.GetSoftInfoData())
        {
            var slot = view.CollectionSoftSlotItems.AddItem();
            slot.EnableButtonEffects();
            slot.SetId(id);
            slot.SetSoftPackView(pack, localizationProvider.Get(pack.Id + "_Title"), iconSettings.GetCurrencyShopIcon(pack.Price.Type), pack.Background);
            slot.ButtonSelect.Clicked.Where(_ => till.CheckResources(pack.Price))
                .Subscribe(_ => confirmBuyPresenter.ShowConfirm(ConfirmBuyModel.CreateSoftConfirmBuyModel(pack, () => OnSoftBuyPack(pack)))).AddTo(slot);
        }
    }

    void OnSoftBuyPack(SoftShopItemInfo pack)
    {
        if (!till.TryBuy(pack.Price, () => Give(pack.AsRewardData())))
            return;
        PurchaseEventsHelper.SendIngamePurchaseAnalytics(pack.Id, AnalyticsPlacementId);
        UiSounds.Play("ui_buy_common");
    }

    void Give(RewardData reward) => showRewardsService.ShowAndApplyRewards([reward], () => OnRewardClosed(reward));

    void OnRewardClosed(RewardData reward) => signalBus.LetFly([reward]);

    public void UpdatePrices() => gemPacks.UpdatePrices(view.CollectionHardSlotItems);
}
