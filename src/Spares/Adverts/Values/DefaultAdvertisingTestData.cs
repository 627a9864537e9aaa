using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>The default values for games that don't define their own.</summary>
public class DefaultAdvertisingTestData : IInGameAdvertisingAbTestData
{
    public Dictionary<AdModule, float> advertisingAvailabilityEventInfo { get; set; } = new()
    {
        [AdModule.RewardedVideo] = 10,
        [AdModule.Interstitial] = 15,
        [AdModule.Banner] = 5,
    };
    public int minLevelForBannerShowing { get; set; }
    public int minLevelForInterstitialShowing { get; set; }
    public float delayBetweenInterstitials { get; set; } = 30;
    public bool isNeedShowInactivityInterstitial { get; set; } = true;
    public float delayBetweenInactivityInterstitials { get; set; } = 60;
    public List<string> maxWaterfallKeywords { get; set; } = [];
}
