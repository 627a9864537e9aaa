using System.Globalization;
using Brakkel.Composition;

namespace Brakkel.Commerce;

/// A place for offers in the shop.
public class OfferSlotModel
{
    public const string SlotLifeTimeSheetKey = "Slot LifeTime (h)";
    public const string PriceInterval = "Price Interval";
    public const int MaxConditionsNumber = 1;

    string slotId = "";
    int slotTimerInHours;
    List<ICondition> conditions = [];
    bool needCheckPriceInterval;
    int minOfferPrice;
    int maxOfferPrice;

    public string SlotId => slotId;
    public int SlotTimerInHours => slotTimerInHours;
    public List<ICondition> Conditions => conditions;
    public bool NeedCheckPriceInterval => needCheckPriceInterval;
    public int MinOfferPrice => minOfferPrice;
    public int MaxOfferPrice => maxOfferPrice;

    public void SetRemoteData(SheetRow row)
    {
        slotTimerInHours = row.GetInt(SlotLifeTimeSheetKey);
        slotId = row.Key;
        conditions = ConditionFactory.CreateConditionsByRemoteData(row, MaxConditionsNumber);
        string prices = row.GetString(PriceInterval);
        if (prices.Length == 0 || !conditions.Exists(c => c is PlayerPayTypeCondition { TargetPlayerOfferType: PlayerOfferType.NonPaying }))
            return;
        needCheckPriceInterval = true;
        string[] parts = prices.Split(';');
        (minOfferPrice, maxOfferPrice) = (int.Parse(parts[0], CultureInfo.InvariantCulture), int.Parse(parts[1], CultureInfo.InvariantCulture));
    }
}
