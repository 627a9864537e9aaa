using System.Globalization;
using Brakkel.Composition;

namespace Brakkel.Commerce;

/// <summary>The settings of a slot for offers in the shop.</summary>
public class OfferSlotModel
{
    public const string SlotLifeTimeSheetKey = "Slot LifeTime (h)";
    public const string PriceInterval = "Price Interval";
    public const int MaxConditionsNumber = 1;

    [TableValue("Key")] string slotId = "";
    [TableValue(SlotLifeTimeSheetKey), AtLeast(0)] int slotTimerInHours;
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
        row.Fill(this);
        conditions = ConditionFactory.CreateConditionsByRemoteData(row, MaxConditionsNumber);
        if (!row.Has(PriceInterval) || !conditions.Exists(c => c is PlayerPayTypeCondition { TargetPlayerOfferType: PlayerOfferType.NonPaying }))
            return;
        needCheckPriceInterval = true;
        (minOfferPrice, maxOfferPrice) = row.Read(PriceInterval, "range like 1;5", static cell =>
            cell.Split(';') is [var least, var most] ? (int.Parse(least, CultureInfo.InvariantCulture), int.Parse(most, CultureInfo.InvariantCulture)) : throw new FormatException());
    }
}
