using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Commerce;

/// An offer: when it comes, to whom, for how long, and what it sells.
public class OfferModel
{
    public const string PrioritySheetKey = "Priority";
    public const string TriggerTypeSheetKey = "Trigger Type";
    public const string TriggerSheetValueKey = "Trigger Key";
    public const string LifeTimeSheetKey = "Life Time (h)";
    public const string TrueConstant = "1";
    public const int MaxConditionsNumber = 2;
    public const int MaxRewardsCount = 13;
    const float EndlessStepHours = 8;

    string id = "";
    /// Smaller comes first.
    int priority;
    TriggerData? triggerData;
    /// 0 never ends.
    float lifeTimeInHours;
    string storeProductId = "";
    /// Its price is shown struck through.
    string storeProductIdFullPrice = "";
    /// Sold one after the other while the offer runs, each cheaper.
    List<string> cascadeSaleProductIds = [];
    int battlesToShowInGame;
    int sessionsToShowAgain;
    List<RewardData> offerRewards = [];
    ViewOfferType viewOfferType = ViewOfferType.StandardOfferView;
    bool mainMenuOfferViewIconOnly;
    float saleValue;
    List<ICondition> postTriggerConditions = [];
    bool showOfferWindowOnActivated = true;
    bool isCycled;
    /// Hours.
    int cycleInterval = 10;
    int maxShowCount = 5;
    /// Never in the shop.
    bool mainOnly;
    bool repeatable;
    OfferData.Type offerDataType;
    string badgeLocalizationKey = "";
    string offerDescriptionLocalizationKey = "";
    Sprite? heroSpriteArt;
    Sprite? locationIcon;
    ColorOfferType badgeColor;
    ColorOfferType backgroundColor;
    ColorOfferType shopTitleColor;

    public string Id => id;
    public int Priority => priority;
    public TriggerData? TriggerData => triggerData;
    public float LifeTimeInHours => lifeTimeInHours;
    public string StoreProductId => storeProductId;
    public string StoreProductIdFullPrice => storeProductIdFullPrice;
    public List<string> CascadeSaleProductIds => cascadeSaleProductIds;
    public int BattlesToShowInGame => battlesToShowInGame;
    public int SessionsToShowAgain => sessionsToShowAgain;
    public List<RewardData> OfferRewards => offerRewards;
    public ViewOfferType ViewOfferType => viewOfferType;
    public bool MainMenuOfferViewIconOnly => mainMenuOfferViewIconOnly;
    public float SaleValue => saleValue;
    public List<ICondition> PostTriggerConditions => postTriggerConditions;
    public bool ShowOfferWindowOnActivated => showOfferWindowOnActivated;
    public bool IsCycled => isCycled;
    public int CycleInterval => cycleInterval;
    public int MaxShowCount => maxShowCount;
    public bool MainOnly => mainOnly;
    public bool Repeatable => repeatable;
    public OfferData.Type OfferDataType => offerDataType;
    public string BadgeLocalizationKey => badgeLocalizationKey;
    public string OfferDescriptionLocalizationKey => offerDescriptionLocalizationKey;
    public Sprite? HeroSpriteArt => heroSpriteArt;
    public Sprite? LocationIcon => locationIcon;
    public ColorOfferType BadgeColor => badgeColor;
    public ColorOfferType BackgroundColor => backgroundColor;
    public ColorOfferType ShopTitleColor => shopTitleColor;

    public bool IsInfiniteOffer => lifeTimeInHours == 0;
    public bool IsOfferWithCascadeSale => cascadeSaleProductIds.Count > 0;
    public float CascadeSaleLifeTimeInHours => IsInfiniteOffer ? EndlessStepHours : lifeTimeInHours / (cascadeSaleProductIds.Count + 1);

    /// The product that an offer sells now which started then.
    public string GetCurrentStoreProductId(DateTime startDate)
    {
        double hours = (Clock.Now - startDate).TotalHours;
        if (!IsOfferWithCascadeSale || hours < 0)
            return storeProductId;
        int products = cascadeSaleProductIds.Count + 1, step = (int)MathF.Floor((float)hours / CascadeSaleLifeTimeInHours);
        step = IsInfiniteOffer ? step % products : Math.Min(step, products - 1);
        return step == 0 ? storeProductId : cascadeSaleProductIds[step - 1];
    }

    /// What the player is told: until when the price stands, or the offer; null where neither ends.
    public DateTime? GetShownExpiry(DateTime startDate)
    {
        if (!IsOfferWithCascadeSale)
            return IsInfiniteOffer ? null : startDate.AddHours(LifeTimeInHours);
        double step = CascadeSaleLifeTimeInHours;
        return startDate.AddHours((Math.Floor((Clock.Now - startDate).TotalHours / step) + 1) * step);
    }

    public int GetCountHeroInReward() => offerRewards.Where(r => r.Type is RewardType.Hero or RewardType.CardPackRarity).Sum(r => r.Count);

    public void SetRemoteData(SheetRow row)
    {
        id = row.Key;
        string trigger = row.GetString(TriggerTypeSheetKey);
        triggerData = trigger.Length == 0 ? null : new(TriggerFactory.CreateConditionData(trigger, row.GetString(TriggerSheetValueKey)));
        lifeTimeInHours = SheetDataHelper.ParseFloat(row.GetString(LifeTimeSheetKey));
        storeProductId = row.GetString("Store Product Id");
        priority = row.GetInt(PrioritySheetKey);
        storeProductIdFullPrice = row.GetString("Store Product Id Full Price");
        string cascade = row.GetString("Store Products Ids For Cascade Sale");
        cascadeSaleProductIds = cascade.Length == 0 ? [] : [.. cascade.Split(';')];
        battlesToShowInGame = row.GetInt("Battles To Show In Game");
        sessionsToShowAgain = row.GetInt("Sessions Count To Show Offer");
        saleValue = SheetDataHelper.ParseFloat(row.GetString("Sale Value"));
        postTriggerConditions = ConditionFactory.CreateConditionsByRemoteData(row, MaxConditionsNumber);
        isCycled = row.GetString("Is Cycled") == TrueConstant;
        mainOnly = row.GetString("MainOnly") == TrueConstant;
        repeatable = row.GetString("Repeatable") == TrueConstant;
        offerRewards = ReadRewards(row);
        offerDataType = Enum.TryParse(row.GetString("OfferDataType"), ignoreCase: true, out OfferData.Type type) ? type : OfferData.Type.Default;
        if (isCycled)
        {
            cycleInterval = row.GetInt("Cycled Interval (h)");
            maxShowCount = row.GetInt("Max Show Cycled offer");
        }
        locationIcon = ReadIcon(row, "Location Icon") ?? locationIcon;
        heroSpriteArt = ReadIcon(row, "HeroArt") ?? heroSpriteArt;
        offerDescriptionLocalizationKey = row.GetString("Offer Description");
        badgeLocalizationKey = row.GetString("Bage Localize key");
        backgroundColor = ReadColor(row, "Background Color");
        badgeColor = ReadColor(row, "Bage Color");
        shopTitleColor = ReadColor(row, "Shop Title Color");
    }

    static List<RewardData> ReadRewards(SheetRow row)
    {
        var rewards = new List<RewardData>();
        for (int n = 1; n <= MaxRewardsCount; n++)
        {
            string count = row.GetString($"Items {n} Count"), item = row.GetString($"Item {n}");
            if (count.Length > 0 && item.Length > 0
                && RewardData.Create(item, int.Parse(count, CultureInfo.InvariantCulture), Assets.Load<Sprite>(row.GetString($"Items {n} Icon"))) is { } reward)
                rewards.Add(reward);
        }
        return rewards;
    }

    static Sprite? ReadIcon(SheetRow row, string column)
    {
        string path = row.GetString(column);
        var icon = Assets.Load<Sprite>(path);
        if (path.Length > 0 && icon is null)
            Log.Warning("There is no icon with path " + path);
        return icon;
    }

    static ColorOfferType ReadColor(SheetRow row, string column) =>
        Enum.TryParse(row.GetString(column), ignoreCase: true, out ColorOfferType color) ? color : ColorOfferType.None;
}
