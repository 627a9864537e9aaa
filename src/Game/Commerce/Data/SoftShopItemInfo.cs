using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Commerce;

/// <summary>A pack of coins that the shop sells for gems.</summary>
public class SoftShopItemInfo : DataAsset
{
    CurrencyVo price = new(ECurrencyType.Hard, 0);
    CurrencyVo reward = new(ECurrencyType.Soft, 0);
    Sprite? icon;
    Sprite? background;
    int slot;
    RewardData? rewardData;

    public CurrencyVo Price => price;
    public CurrencyVo Reward => reward;
    public Sprite? Icon => icon;
    public Sprite? Background => background;
    public int Slot => slot;

    public string Id => Name;

    public RewardData AsRewardData() => rewardData ??= new() { Type = RewardType.Currency, Subtype = reward.Type.ToString(), Count = reward.Amount };

    public void SetRemoteData(SheetRow row)
    {
        reward = new(ECurrencyType.Soft, ShopData.ReadAmount(row, "Soft", Id));
        price = ShopData.ReadPrice(row);
    }
}
