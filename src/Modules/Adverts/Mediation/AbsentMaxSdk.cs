using Brakkel.Engine;

namespace Modules.Adverts;

/// <summary>Used when no ad mediation has been set. Logs each call and never finds an advert.</summary>
public sealed class AbsentMaxSdk : IMaxSdk
{
    static readonly MaxErrorInfo nothing = new("No fill");

    public event Action? Initialized;
    public MaxAdEvents Banners { get; } = new();
    public MaxAdEvents Interstitials { get; } = new();
    public MaxAdEvents RewardedAds { get; } = new();

    public bool IsTablet => false;
    public string CountryCode => "";
    public string UserSegmentName => "";

    public void SetHasUserConsent(bool hasUserConsent) => Note($"consent {hasUserConsent}");
    public void SetVerboseLogging(bool isEnabled) => Note($"verbose logging {isEnabled}");
    public void SetUserId(string userId) => Note("user id");
    public void SetSdkKey(string sdkKey) => Note("key");
    public void ShowMediationDebugger() => Note("debugger");
    public void SetBannerWidth(string adUnit, int width) => Note($"banner {adUnit}, width {width}");
    public void SetBannerExtraParameter(string adUnit, string key, string value) => Note($"banner {adUnit}, {key} {value}");
    public void ShowBanner(string adUnit) => Note($"show banner {adUnit}");
    public void HideBanner(string adUnit) => Note($"hide banner {adUnit}");

    public void InitializeSdk()
    {
        Note("start");
        MainThread.Post(() => Initialized?.Invoke());
    }

    public void CreateBanner(string adUnit, MaxBannerPosition position) => Refuse($"banner {adUnit} at {position}", () => Banners.TellLoadFailed(adUnit, nothing));
    public void LoadInterstitial(string adUnit) => Refuse($"load interstitial {adUnit}", () => Interstitials.TellLoadFailed(adUnit, nothing));
    public void LoadRewardedAd(string adUnit) => Refuse($"load video {adUnit}", () => RewardedAds.TellLoadFailed(adUnit, nothing));
    public void ShowInterstitial(string adUnit, string placement) => Refuse($"show interstitial {adUnit} at {placement}", () => Interstitials.TellDisplayFailed(adUnit, nothing));
    public void ShowRewardedAd(string adUnit, string placement) => Refuse($"show video {adUnit} at {placement}", () => RewardedAds.TellDisplayFailed(adUnit, nothing));

    static void Refuse(string call, Action answer)
    {
        Note(call);
        MainThread.Post(answer);
    }

    static void Note(string call) => CustomDebug.Log($"Mediation: {call}");
}
