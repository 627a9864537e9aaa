namespace Modules.General.Abstraction;

/// From which level on, and how often.
public interface IInGameAdvertisingAbTestData : IAdvertisingAbTestData
{
    Dictionary<AdModule, float> advertisingAvailabilityEventInfo { get; set; }
    /// The player must be above this level.
    int minLevelForBannerShowing { get; set; }
    int minLevelForInterstitialShowing { get; set; }
    /// Seconds.
    float delayBetweenInterstitials { get; set; }
    bool isNeedShowInactivityInterstitial { get; set; }
    float delayBetweenInactivityInterstitials { get; set; }
    List<string> maxWaterfallKeywords { get; set; }
}
