using Brakkel.Commerce;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>The packs of gems that are sold for real money, on the shop page and in battle.</summary>
public sealed class GemPacks(IIAPController iapController, ILocalizationProvider localizationProvider)
{
    /// <summary>Lists the packs. The last part of a product's id is the id of its pack.</summary>
    public void Show(CollectionShopSlotItems list, IEnumerable<string> productIds, Action<string, HardShopItemInfo> select)
    {
        list.Clear();
        foreach (string productId in productIds)
        {
            string packId = productId[(productId.LastIndexOf('.') + 1)..];
            if (DataHub.Instance.ShopData.GetHardShopInfoById(packId) is not { } pack)
            {
                Log.Error($"[UiViewShopPresenter] InitHardPacks error : not found data for ProductId = {productId}; packId = {packId}");
                continue;
            }
            var slot = list.AddItem();
            slot.EnableButtonEffects();
            slot.SetId(productId);
            slot.SetHardPackView("", pack.Reward.Amount, localizationProvider.Get(pack.Id + "_Title"), pack.Icon, pack.Background);
            slot.ButtonSelect.Clicked.Subscribe(_ => select(productId, pack)).AddTo(slot);
        }
        UpdatePrices(list);
    }

    /// <summary>Updates the prices, which arrive from the store some time after the start of the game.</summary>
    public void UpdatePrices(CollectionShopSlotItems list)
    {
        foreach (var slot in list.GetItems())
            slot.StartTrackingRealPriceData(iapController.GetStoreItem(slot.Id));
    }
}
