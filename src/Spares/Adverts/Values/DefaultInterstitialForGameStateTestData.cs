using Modules.General.Abstraction;

namespace Modules.Adverts;

public class DefaultInterstitialForGameStateTestData : IInterstitialForGameStateAbTestData
{
    public bool isNeedShowInterstitialBeforeResult { get; set; } = true;
    public bool isNeedShowInterstitialAfterResult { get; set; }
    public bool isNeedShowInterstitialAfterBackground { get; set; } = true;
    public bool isNeedShowInGameRestartInterstitial { get; set; }
    public bool isNeedShowInterstitialAfterSegment { get; set; } = true;
}
