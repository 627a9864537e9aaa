namespace Modules.General.Abstraction;

/// At which moments of the game an interstitial is shown.
public interface IInterstitialForGameStateAbTestData : IAdvertisingAbTestData
{
    bool isNeedShowInterstitialBeforeResult { get; set; }
    bool isNeedShowInterstitialAfterResult { get; set; }
    bool isNeedShowInterstitialAfterBackground { get; set; }
    bool isNeedShowInGameRestartInterstitial { get; set; }
    bool isNeedShowInterstitialAfterSegment { get; set; }
}
