using Modules.General.Abstraction;
using Modules.Platform;

namespace Modules.Analytics;

/// <summary>Counters that are kept over all runs, and reported at certain values.</summary>
public static partial class CommonEvents
{
    const int SoftCurrencyChunkSize = 1000, LevelsStep = 10, MaxLevelToSend = 200, AdsChunkSize = 5;
    static readonly List<int> levelsToSend = [1, 3, 7, 10, 15, 20];

    public static void SendMatchesCount(int levelNumber)
    {
        if (levelsToSend.Contains(levelNumber)
            || levelNumber > levelsToSend[^1] && levelNumber <= MaxLevelToSend && (levelNumber - levelsToSend[^1]) % LevelsStep == 0)
            Send("matches_count", new() { ["count"] = $"{levelNumber}" });
    }

    public static void SendEarnedSoftCurrency(int amount) =>
        CountSoftCurrency(amount, "analytics.earned_soft_currency", "earned_soft_currency");

    public static void SendSpentSoftCurrency(int amount) =>
        CountSoftCurrency(amount, "analytics.spent_soft_currency", "spent_soft_currency");

    public static void SendSkinUnlocking() =>
        Send("skins_unlocked", new() { ["count"] = $"{CountOne("analytics.unlocked_skins")}" });

    public static void SendMiniGameUnlock() =>
        Send("mini_games_unlocked", new() { ["count"] = $"{CountOne("analytics.unlocked_mini_games")}" });

    public static void SendAdShowOptimizationEvent(AdModule adModule)
    {
        if (adModule == AdModule.RewardedVideo)
            SendRewardedVideoShow();
        else if (adModule == AdModule.Interstitial)
            SendInterstitialShow();
    }

    public static void SendInterstitialShow()
    {
        CountAdvert("analytics.shown_interstitials", "interstitials_shown");
        SendInterstitialAndRewardedVideoShow();
    }

    public static void SendRewardedVideoShow()
    {
        CountAdvert("analytics.shown_rewardedVideos", "rewarded_shown");
        SendInterstitialAndRewardedVideoShow();
    }

    public static void SendInterstitialAndRewardedVideoShow() =>
        CountAdvert("analytics.shown_interstitials_and_rewarded_videos", "interstitials_and_rewarded_shown");

    /// <summary>Reports every full thousand. When the sum passes several of them at once, only the highest is reported.</summary>
    static void CountSoftCurrency(int amount, string key, string eventName)
    {
        int total = DataStateService.Instance.Get(key, 0) + amount;
        DataStateService.Instance.Set(key, total, isWriteToPrefs: true);
        int chunks = total / SoftCurrencyChunkSize;
        if (DataStateService.Instance.Get(key + "_chunks", 0) >= chunks)
            return;
        DataStateService.Instance.Set(key + "_chunks", chunks, isWriteToPrefs: true);
        Send(eventName, new() { ["amount"] = $"{chunks * SoftCurrencyChunkSize}" });
    }

    static void CountAdvert(string key, string eventName)
    {
        int count = CountOne(key);
        if (count == 1 || count % AdsChunkSize == 0)
            Send(eventName, new() { ["count"] = $"{count}" });
    }

    static int CountOne(string key)
    {
        int count = DataStateService.Instance.Get(key, 0) + 1;
        DataStateService.Instance.Set(key, count, isWriteToPrefs: true);
        return count;
    }
}
