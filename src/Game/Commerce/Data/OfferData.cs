using Brakkel.Composition;

namespace Brakkel.Commerce;

/// <summary>The offers that appear through triggers or in the slots of the shop, and the settings for showing them.</summary>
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

    public bool ParseOffers(string text) => UpdateRecords(CommonContentSettings.Parse(text).Values.Where(static row => row.GetString(ShouldUseInGameSheetKey) != "0"),
        offers, static o => o.Id, static (o, row) => o.SetRemoteData(row), "update offer info for : ");

    public enum Type { Default, TrialMissions, Special }
}
