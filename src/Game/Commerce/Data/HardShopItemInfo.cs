using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Commerce;

/// <summary>A pack of gems that the shop sells for real money.</summary>
public class HardShopItemInfo : DataAsset
{
    [Names(Named.StoreProduct)] string productId = "";
    CurrencyVo reward = new(ECurrencyType.Hard, 0);
    Sprite? icon;
    Sprite? background;
    int slot;
    RewardData? rewardData;

    public string ProductId => productId;
    public CurrencyVo Reward => reward;
    public Sprite? Icon => icon;
    public Sprite? Background => background;
    public int Slot => slot;

    public string Id => Name;

    public RewardData AsRewardData() => rewardData ??= new() { Type = RewardType.Currency, Subtype = reward.Type.ToString(), Count = reward.Amount };

    public void SetRemoteData(SheetRow row) => reward = new(ECurrencyType.Hard, ShopData.ReadAmount(row, "Hard", Id));
}
