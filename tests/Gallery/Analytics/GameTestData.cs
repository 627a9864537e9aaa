using Modules.General.Abstraction;
using Newtonsoft.Json;

namespace Brakkel.Gallery;

/// <summary>Sample values that a game might want to tune remotely.</summary>
sealed class GameTestData : IAbTestData
{
    public int MinLevelForInterstitialShowing { get; set; } = 4;
    public int MatchesBetweenInterstitials { get; set; } = 3;
    public float DelayBetweenInterstitials { get; set; } = 60;
    public int MinLevelForBannerShowing { get; set; } = 2;
    [JsonProperty("isNeedShowInterstitialAfterResult")] public bool AllowsInterstitialAfterResult { get; set; }
    [JsonProperty("isNeedShowInterstitialAfterBackground")] public bool AllowsInterstitialAfterBackground { get; set; }
    public bool AllowsInactivityInterstitial { get; set; }
}
