using Brakkel.Core;
using Modules.General.Abstraction;

namespace Brakkel.Ads;

/// Stands in until there is a source of adverts: every wish to show one is answered at once with `NotAvailable`.
[InitQueueService(4, typeof(IAdvertisingManager))]
public class AdvertisingManager : IAdvertisingManager
{
#pragma warning disable CS0067 // Nothing ever happens here.
    public event Action<InitializationStatus>? OnInitialized;
    public event Action<AdModule, AdActionResultType>? OnAdRespond;
    public event Action<AdModule, AdActionResultType>? OnAdShow;
    public event Action<AdModule, AdActionResultType>? OnAdHide;
    public event Action<AdModule>? OnAdClick;
#pragma warning restore CS0067

    public void Initialize(IAdvertisingService[] adServices, IAdvertisingNecessaryInfo advertisingInfo, IAdvertisingAbTestData[] abTestData,
        List<AdAvailabilityParameter> adAvailabilityParameters, List<AdPlacementModel> advertisingPlacements) => OnInitialized?.Invoke(InitializationStatus.None);

    public void TryShowAdByModule(AdModule module, string adShowingPlacement, Action<AdActionResultType>? callback) => callback?.Invoke(AdActionResultType.NotAvailable);
    public void TryHideAdByModule(AdModule module, Action<AdActionResultType>? callback) => callback?.Invoke(AdActionResultType.NotAvailable);

    public bool IsAdModuleByPlacementAvailable(AdModule module, string placementName, Action<AdModule, string, string>? callback)
    {
        callback?.Invoke(module, placementName, "NoAdAvailable");
        return false;
    }

    public RewardedVideoPlacementSettings GetPlacementSettings(string placement) => new() { showAdsState = RewardedVideoShowingAdsState.None };
    public void LockAd(AdModule adModule, string reason) { }
    public void UnlockAd(AdModule adModule, string reason) { }
    public bool IsSubscriptionShowing { get; set; }
    public T? GetService<T>() where T : class, IAdvertisingService => null;
    public bool IsFullScreenAdShowing => false;
    public void CreateInactivityTimer(Func<bool> checkCondition) { }
}
