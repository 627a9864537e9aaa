using Brakkel.Composition;

namespace Brakkel.Ads;

/// <summary>The waiting times between adverts that the player didn't ask for, in minutes.</summary>
public class InterstitialAdData : TableBasedDataAsset
{
    public const string RewardedAdsDelayKey = "RewardedAdsDelay";
    public const string DefaultDelayKey = "DefaultDelay";
    public const string PayersDelayKey = "PayersDelay";
    public const string PurchaseDelayKey = "PurchaseDelay";
    public const string StartDelayKey = "StartDelay";

    string sheetName = "";
    List<RewardData> rewards = [];
    [TableValue("Key"), AtLeast(0)] int payersDelay = 10;
    [TableValue(RewardedAdsDelayKey), AtLeast(0)] int rewardedAdsDelay = 6;
    [TableValue(PurchaseDelayKey), AtLeast(0)] int purchaseDelay = 15;
    [TableValue(DefaultDelayKey), AtLeast(0)] int defaultDelay = 3;
    [TableValue(StartDelayKey), AtLeast(0)] int startDelay = 7;

    public List<RewardData> Rewards => rewards;

    public TimeSpan PayersDelay => TimeSpan.FromMinutes(payersDelay);
    public TimeSpan RewardedAdsDelay => TimeSpan.FromMinutes(rewardedAdsDelay);
    public TimeSpan PurchaseDelay => TimeSpan.FromMinutes(purchaseDelay);
    public TimeSpan DefaultDelay => TimeSpan.FromMinutes(defaultDelay);
    public TimeSpan StartDelay => TimeSpan.FromMinutes(startDelay);

    /// <summary>The last row of the table counts. Its key is the delay for players who have bought something.</summary>
    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset)
    {
        if (await ReadTable(sheetName, sheetNameToGid, timeOffset) is not { } text)
            return false;
        return CommonContentSettings.Parse(text).Values.ReadEach(row =>
        {
            row.Fill(this);
            rewards = row.GetReward("Item 1", "Items 1 Count") is { } reward ? [reward] : [];
        });
    }
}
