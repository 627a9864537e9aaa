using Brakkel.Core;
using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>The settings of the simulated adverts, which the program shows without an ad network.</summary>
public sealed class AdvertisingEditorSettings : ScriptableSingleton<AdvertisingEditorSettings>
{
    public AdModule supportedModules = AdModule.RewardedVideo | AdModule.Interstitial | AdModule.Banner;
    [Module(AdModule.Banner)] CustomBannerSettings customBannerSettings = new();
    VideoSettings videoSettings = new();
    [Module(AdModule.Interstitial)] InterstitialSettings interstitialModuleSettings = new();
    [Module(AdModule.RewardedVideo)] RewardedVideoSettings rewardedVideoModuleSettings = new();

    public CustomBannerSettings EditorBannerSettings => customBannerSettings;
    public VideoSettings EditorVideoSettings => videoSettings;
    public InterstitialSettings EditorInterstitialModuleSettings => interstitialModuleSettings;
    public RewardedVideoSettings EditorRewardedVideoModuleSettings => rewardedVideoModuleSettings;

    public List<AdModule> SupportedModules =>
        [.. new AdModuleSettings[] { customBannerSettings, interstitialModuleSettings, rewardedVideoModuleSettings }
            .Select(s => s.ModuleType).Where(m => supportedModules.HasFlag(m))];
}
