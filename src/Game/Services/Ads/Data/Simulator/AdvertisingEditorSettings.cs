using Brakkel.Core;
using Modules.General.Abstraction;

namespace Brakkel.Ads;

/// The adverts that the program shows by itself, without a network.
public sealed class AdvertisingEditorSettings : ScriptableSingleton<AdvertisingEditorSettings>
{
    AdModule supportedModules = AdModule.RewardedVideo | AdModule.Interstitial | AdModule.Banner;
    CustomBannerSettings customBannerSettings = new();
    VideoSettings videoSettings = new();
    InterstitialSettings interstitialModuleSettings = new();
    RewardedVideoSettings rewardedVideoModuleSettings = new();

    public CustomBannerSettings EditorBannerSettings => customBannerSettings;
    public VideoSettings EditorVideoSettings => videoSettings;
    public InterstitialSettings EditorInterstitialModuleSettings => interstitialModuleSettings;
    public RewardedVideoSettings EditorRewardedVideoModuleSettings => rewardedVideoModuleSettings;

    public List<AdModule> SupportedModules =>
        [.. new AdModuleSettings[] { customBannerSettings, interstitialModuleSettings, rewardedVideoModuleSettings }
            .Select(s => s.ModuleType).Where(m => supportedModules.HasFlag(m))];
}
