using Brakkel.Core;
using Modules.Adverts;
using Modules.General.Abstraction;

namespace Brakkel.Tests.Adverts;

/// <summary>A source of adverts that does what a test says.</summary>
sealed class PretendNetwork : IAdvertisingService
{
    public readonly PretendInterstitial Interstitial;
    public readonly PretendVideo Video;
    public readonly PretendBanner Banner;

    public PretendNetwork(string name = "pretend")
    {
        ServiceName = name;
        SupportedAdsModules = [Interstitial = new(this), Video = new(this), Banner = new(this)];
    }

    public event Action<IInitializable, InitializationStatus>? OnServiceInitialized;
    public InitializationStatus Start { get; init; } = InitializationStatus.Success;
    public bool IsSupportedByCurrentPlatform => true;
    public string ServiceName { get; }
    public List<IEventAds> SupportedAdsModules { get; }
    public bool IsAsyncInitializationEnabled => false;
    public void PreInitialize() { }
    public void SetUserConsent(bool isConsentAvailable) { }
    public void Initialize() => OnServiceInitialized?.Invoke(this, Start);
}

sealed class PretendInterstitial(IAdvertisingService service) : InterstitialModuleImplementor(service)
{
    public string? Shown;
    public override bool IsInterstitialAvailable { get; set; } = true;
    public override void ShowInterstitial(string placementName) => Invoke_OnAdShow(AdActionResultType.Success, 0, "", Shown = placementName);
}

sealed class PretendVideo(IAdvertisingService service) : RewardedVideoModuleImplementor(service)
{
    public AdActionResultType Display = AdActionResultType.Success;
    public override bool IsVideoAvailable { get; set; } = true;
    public override void ShowVideo(string placementName) => Invoke_OnAdShow(Display, 0, "", placementName);
}

sealed class PretendBanner(IAdvertisingService service) : BannerModuleImplementor(service)
{
    public bool IsShown;
    public override bool IsBannerAvailable { get; set; }
    public override void ShowBanner(string placementName)
    {
        IsShown = true;
        Invoke_OnAdShow(AdActionResultType.Success, 0, "", "");
    }

    public override void HideBanner()
    {
        IsShown = false;
        Invoke_OnAdHide(AdActionResultType.Success, "", "");
    }

    public void Load()
    {
        IsBannerAvailable = true;
        Invoke_OnAdRespond(0, AdActionResultType.Success, "", "", "");
    }
}
