namespace Modules.General.Abstraction;

/// <summary>The moments of the game at which an interstitial may be shown.</summary>
public interface IInterstitialForGameStateAbTestData : IAdvertisingAbTestData
{
    bool isNeedShowInterstitialBeforeResult { get; set; }
    bool isNeedShowInterstitialAfterResult { get; set; }
    bool isNeedShowInterstitialAfterBackground { get; set; }
    bool isNeedShowInGameRestartInterstitial { get; set; }
    bool isNeedShowInterstitialAfterSegment { get; set; }
}
