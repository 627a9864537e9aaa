using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Commerce;

/// The offers that triggers bring.
public class OfferData : TableBasedDataAsset
{
    public const string ShouldUseInGameSheetKey = "Should Use In Game";

    Dictionary<Type, int> maxCountActiveOffer = [];
    int percentDecreaseAvgReceipt = 10;
    List<OfferModel> offers = [];
    string sheetName = "";
    int countOffersShowedTogether = 2;
    int delayBetweenOffersInSeconds = 30;
    int repeatShowInMinutes = 180;

    public Dictionary<Type, int> MaxCountActiveOfferByType => maxCountActiveOffer;
    public int PercentDecreaseAvgReceipt => percentDecreaseAvgReceipt;
    public List<OfferModel> Offers => offers;
    public int CountOffersShowedTogether => countOffersShowedTogether;
    public int DelayBetweenOffersInSeconds => delayBetweenOffersInSeconds;
    public int RepeatShowInMinutes => repeatShowInMinutes;

    public OfferModel GetOfferById(string offerId) => offers.First(o => o.Id == offerId);
    public OfferModel? GetOfferByTriggerId(string triggerId) => offers.Find(o => o.TriggerData?.ID == triggerId);

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && ParseOffers(text);

    /// Updates the known ones, adds the new ones, and drops what the table no longer has.
    public bool ParseOffers(string text)
    {
        var imported = new HashSet<string>();
        foreach (var (key, row) in CommonContentSettings.Parse(text))
            try
            {
                var known = offers.Find(o => o.Id == key);
                var model = known ?? new();
                model.SetRemoteData(row);
                if (row.GetString(ShouldUseInGameSheetKey) == "0")
                    continue;
                if (known is null)
                    offers.Add(model);
                imported.Add(key);
                Tell("update offer info for : " + key);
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

    public enum Type { Default, TrialMissions, Special }
}
