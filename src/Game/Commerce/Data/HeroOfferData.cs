using Brakkel.Composition;

namespace Brakkel.Commerce;

/// <summary>The heroes that are sold for real money at the start of a level, one after another.</summary>
public class HeroOfferData : TableBasedDataAsset
{
    List<HeroOfferModel> offers = [];
    int minLevelRequirement = 5;
    float offerLifeTimeInMinutes = 7;
    float offerDelayInMinutes = 10;
    string sheetName = "";

    public List<HeroOfferModel> Offers => offers;
    public int MinLevelRequirement => minLevelRequirement;
    public float OfferLifeTimeInMinutes => offerLifeTimeInMinutes;
    public float OfferDelayInMinutes => offerDelayInMinutes;

    public HeroOfferModel GetOfferById(string offerId) => offers.First(o => o.Id == offerId);

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && ParseOffers(text);

    public bool ParseOffers(string text) =>
        UpdateRecords(CommonContentSettings.Parse(text).Values, offers, static o => o.Id, static (o, row) => o.SetRemoteData(row), "Update offer info for : ");
}
