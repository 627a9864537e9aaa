using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Commerce;

public class HeroOfferModel
{
    public const string StoreProductIdSheetKey = "Store Product Id";
    public const string StoreProductIdFullPriceSheetKey = "Store Product Id Full Price";
    public const string HeroTypeSheetKey = "Hero Id";
    public const string BadgeLocalizationKey = "offer_bage_new";

    [TableValue("Key")] string id = "";
    [TableValue(StoreProductIdSheetKey), Needed, Names(Named.StoreProduct)] string storeProductId = "";
    [TableValue(StoreProductIdFullPriceSheetKey), Names(Named.StoreProduct)] string storeProductIdFullPrice = "";
    RewardData rewardData = new();

    public string Id => id;
    public string StoreProductId => storeProductId;
    public string StoreProductIdFullPrice => storeProductIdFullPrice;
    public RewardData RewardData => rewardData;

    public Sprite? HeroIcon { get; set; }

    public void SetHeroIcon(Sprite? icon) => HeroIcon = rewardData.AlternativeIcon = icon;

    public void SetRemoteData(SheetRow row)
    {
        row.Fill(this);
        rewardData = row.GetReward(HeroTypeSheetKey, 1) ?? throw new InvalidDataException("It sells no hero.");
    }
}
