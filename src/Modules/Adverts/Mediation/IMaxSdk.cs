namespace Modules.Adverts;

/// What the game asks of the mediation that chooses among the networks, and what it hears from it.
/// A unit names the place that adverts are sold for. All calls and events belong to the main thread.
public interface IMaxSdk
{
    event Action? Initialized;
    MaxAdEvents Banners { get; }
    MaxAdEvents Interstitials { get; }
    MaxAdEvents RewardedAds { get; }

    void SetHasUserConsent(bool hasUserConsent);
    void SetVerboseLogging(bool isEnabled);
    void SetUserId(string userId);
    void SetSdkKey(string sdkKey);
    void InitializeSdk();
    void ShowMediationDebugger();

    bool IsTablet { get; }
    /// Known once it has started.
    string CountryCode { get; }
    string UserSegmentName { get; }

    void SetBannerWidth(string adUnit, int width);
    void SetBannerExtraParameter(string adUnit, string key, string value);
    /// Also loads it, and goes on doing so.
    void CreateBanner(string adUnit, MaxBannerPosition position);
    void ShowBanner(string adUnit);
    void HideBanner(string adUnit);

    void LoadInterstitial(string adUnit);
    void ShowInterstitial(string adUnit, string placement);
    void LoadRewardedAd(string adUnit);
    void ShowRewardedAd(string adUnit, string placement);
}
