using Brakkel.Core;
using Brakkel.Engine;
using Modules.General.Abstraction;
using Modules.Platform;

namespace Modules.Adverts;

/// <summary>Shows adverts of real ad networks through the mediation. Its start is skipped when there is no account for it.</summary>
public sealed class MaxAdvertisingServiceImplementor : IAdvertisingService
{
    const string DefaultDeviceId = "00000000-0000-0000-0000-000000000000";

    readonly ZqMaxSettings? settings;
    readonly MaxInterstitialModuleImplementor? interstitialModuleImplementor;
    readonly MaxRewardedAdModuleImplementor? rewardedAdModuleImplementor;
    readonly MaxBannerModuleImplementor? bannerModuleImplementor;

    public event Action<IInitializable, InitializationStatus>? OnServiceInitialized;

    public bool IsSupportedByCurrentPlatform => true;
    public string ServiceName => "max";
    public List<IEventAds> SupportedAdsModules { get; } = [];
    public bool IsAsyncInitializationEnabled => false;

    static IMaxSdk Sdk => ZqMaxManager.Sdk;

    public MaxAdvertisingServiceImplementor() : this(ZqMaxSettings.DoesInstanceExist ? ZqMaxSettings.Instance : null) { }

    public MaxAdvertisingServiceImplementor(ZqMaxSettings? settings)
    {
        if (settings is null)
        {
            Log.Error("[MaxAdvertisingServiceImplementor] Need ZqMaxSettings to init Max");
            return;
        }
        this.settings = settings;
        MaxUtils.Initialize();
        if (settings is { IsBannerEnabled: true, BannerId.Length: > 0 })
            SupportedAdsModules.Add(bannerModuleImplementor = new(this, settings));
        if (settings is { IsInterstitialEnabled: true, InterstitialId.Length: > 0 })
            SupportedAdsModules.Add(interstitialModuleImplementor = new(this, settings));
        if (settings is { IsRewardedEnabled: true, RewardedId.Length: > 0 })
            SupportedAdsModules.Add(rewardedAdModuleImplementor = new(this, settings));
    }

    public void PreInitialize() { }

    public void SetUserConsent(bool isConsentAvailable) => ZqMaxManager.SetUserConsent(isConsentAvailable);

    public void Initialize()
    {
        if (settings is not { SdkKey.Length: > 0 })
        {
            Log.Info($"[MaxAdvertisingServiceImplementor - Initialize] {(settings is null ? "Need ZqMaxSettings asset to init Max" : "no SdkKey specified in ZqMaxSettings")}");
            OnServiceInitialized?.Invoke(this, InitializationStatus.Skipped);
            return;
        }
        Sdk.SetVerboseLogging(CustomDebug.Enable);
        if (ZqMaxManager.HasUserConsent)
            Services.GetService<IAdvertisingIdentifier>()?.GetAdvertisingIdentifier(static identifier =>
            {
                if (identifier.Length > 0 && identifier != DefaultDeviceId)
                    Sdk.SetUserId(identifier);
            });
        // The mediation may have been set after the player's answer, and then doesn't know it yet.
        SetUserConsent(ZqMaxManager.HasUserConsent);
        Sdk.Initialized += OnMaxSdkInitialized;
        Sdk.SetSdkKey(settings.SdkKey);
        Sdk.InitializeSdk();
    }

    void OnMaxSdkInitialized()
    {
        Log.Info("[MaxAdvertisingServiceImplementor - OnMaxSdkInitialized]");
        Sdk.Initialized -= OnMaxSdkInitialized;
        interstitialModuleImplementor?.LoadInterstitial();
        rewardedAdModuleImplementor?.LoadRewardedAd();
        bannerModuleImplementor?.LoadBanner();
        OnServiceInitialized?.Invoke(this, InitializationStatus.Success);
    }
}
