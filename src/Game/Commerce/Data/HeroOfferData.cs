using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Commerce;

/// Heroes for money, one after the other, offered at the start of a level.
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

    /// Updates the known ones, adds the new ones, and drops what the table no longer has.
    public bool ParseOffers(string text)
    {
        var imported = new HashSet<string>();
        foreach (var (key, row) in CommonContentSettings.Parse(text))
            try
            {
                var model = offers.Find(o => o.Id == key);
                if (model is null)
                    offers.Add(model = new());
                model.SetRemoteData(row);
                imported.Add(key);
                Tell("Update offer info for : " + key);
            }
            catch (Exception error)
            {
                Log.Error($"Failed to update offer: {key}: {error.Message}");
                Log.Error(error.StackTrace ?? "");
                return false;
            }
        offers.RemoveAll(o => !imported.Contains(o.Id));
        return true;
    }
}
