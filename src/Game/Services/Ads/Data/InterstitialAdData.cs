using System.Globalization;
using Brakkel.Composition;

namespace Brakkel.Ads;

/// How long the game waits between adverts that nobody asked for, in minutes.
public class InterstitialAdData : TableBasedDataAsset
{
    public const string RewardedAdsDelayKey = "RewardedAdsDelay";
    public const string DefaultDelayKey = "DefaultDelay";
    public const string PayersDelayKey = "PayersDelay";
    public const string PurchaseDelayKey = "PurchaseDelay";
    public const string StartDelayKey = "StartDelay";

    string sheetName = "";
    List<RewardData> rewards = [];
    int payersDelay = 10, rewardedAdsDelay = 6, purchaseDelay = 15, defaultDelay = 3, startDelay = 7;

    public List<RewardData> Rewards => rewards;

    public TimeSpan PayersDelay => TimeSpan.FromMinutes(payersDelay);
    public TimeSpan RewardedAdsDelay => TimeSpan.FromMinutes(rewardedAdsDelay);
    public TimeSpan PurchaseDelay => TimeSpan.FromMinutes(purchaseDelay);
    public TimeSpan DefaultDelay => TimeSpan.FromMinutes(defaultDelay);
    public TimeSpan StartDelay => TimeSpan.FromMinutes(startDelay);

    /// The last row wins. Its key is the delay for those who have paid.
    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset)
    {
        if (await ReadTable(sheetName, sheetNameToGid, timeOffset) is not { } text)
            return false;
        foreach (var row in CommonContentSettings.Parse(text).Values)
        {
            payersDelay = int.Parse(row.Key, CultureInfo.InvariantCulture);
            defaultDelay = row.GetInt(DefaultDelayKey);
            rewardedAdsDelay = row.GetInt(RewardedAdsDelayKey);
            purchaseDelay = row.GetInt(PurchaseDelayKey);
            startDelay = row.GetInt(StartDelayKey);
            rewards = RewardData.Create(row.GetString("Item 1"), row.GetInt("Items 1 Count")) is { } reward ? [reward] : [];
        }
        return true;
    }
}
