namespace Modules.General.Abstraction;

/// <summary>From which player level on adverts are shown, and how often.</summary>
public interface IInGameAdvertisingAbTestData : IAdvertisingAbTestData
{
    Dictionary<AdModule, float> advertisingAvailabilityEventInfo { get; set; }
    /// <summary>Banners are shown only to players above this level.</summary>
    int minLevelForBannerShowing { get; set; }
    int minLevelForInterstitialShowing { get; set; }
    /// <summary>The shortest time between the end of a full-screen advert (also a rewarded video) and the next interstitial, in seconds.</summary>
    float delayBetweenInterstitials { get; set; }
    bool isNeedShowInactivityInterstitial { get; set; }
    float delayBetweenInactivityInterstitials { get; set; }
    List<string> maxWaterfallKeywords { get; set; }
}
