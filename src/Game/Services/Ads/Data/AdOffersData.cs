using Brakkel.Composition;

namespace Brakkel.Ads;

public class AdOffersData : TableBasedDataAsset
{
    public const string DailyLimitSheetKey = "Daily Limit";
    public const string AvailableFromJourneyKey = "Available From Journey";
    public const string ItemSheetKey = "Item";
    public const string ItemCountSheetKey = "Item Count";

    bool adOffersEnabled = true;
    Dictionary<string, AdOfferInfo> offersByPlacementType = [];
    string sheetName = "AdOffers";

    public bool AdOffersEnabled => adOffersEnabled;

    public AdOfferInfo? GetByPlacementType(string placement) => offersByPlacementType.GetValueOrDefault(placement);

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && ParseAdOffers(text);

    /// <summary>Replaces all offers. The new ones are disabled, because the table has no column that enables them.</summary>
    public bool ParseAdOffers(string text)
    {
        offersByPlacementType = [];
        return CommonContentSettings.Parse(text).Values.ReadEach(row => offersByPlacementType.Add(row.Key, new()
        {
            DailyLimit = row.GetCount(DailyLimitSheetKey),
            AvailableFromJourney = row.GetInt(AvailableFromJourneyKey),
            Reward = row.GetReward(ItemSheetKey, ItemCountSheetKey),
        }));
    }
}
