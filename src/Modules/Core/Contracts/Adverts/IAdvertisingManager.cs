namespace Modules.General.Abstraction;

/// Shows adverts where their occasion allows it, and says how each ended.
public interface IAdvertisingManager : IInitializationResultNotifier
{
    event Action<AdModule, AdActionResultType>? OnAdRespond;
    event Action<AdModule, AdActionResultType>? OnAdShow;
    event Action<AdModule, AdActionResultType>? OnAdHide;
    event Action<AdModule>? OnAdClick;

    void Initialize(IAdvertisingService[] adServices, IAdvertisingNecessaryInfo advertisingInfo, IAdvertisingAbTestData[] abTestData,
        List<AdAvailabilityParameter> adAvailabilityParameters, List<AdPlacementModel> advertisingPlacements);

    /// Answers once: at once where nothing can be shown, else when the advert is over.
    void TryShowAdByModule(AdModule module, string adShowingPlacement, Action<AdActionResultType>? callback = null);
    void TryHideAdByModule(AdModule module, Action<AdActionResultType>? callback = null);

    /// The callback hears the form, the occasion and what stands in the way.
    bool IsAdModuleByPlacementAvailable(AdModule module, string placementName, Action<AdModule, string, string>? callback = null);

    RewardedVideoPlacementSettings GetPlacementSettings(string placement);

    /// Nothing of this form is shown until each reason has been taken back as often as it was given.
    void LockAd(AdModule adModule, string reason);
    void UnlockAd(AdModule adModule, string reason);

    bool IsSubscriptionShowing { get; set; }

    T? GetService<T>() where T : class, IAdvertisingService;

    bool IsFullScreenAdShowing { get; }

    void CreateInactivityTimer(Func<bool> checkCondition);
}
