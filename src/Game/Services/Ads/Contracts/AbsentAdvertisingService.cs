using Brakkel.Core;
using Modules.General.Abstraction;

namespace Brakkel.Ads;

/// Stands in for a source of adverts that is not there: it shows none.
public abstract class AbsentAdvertisingService(string serviceName) : IAdvertisingService
{
    public event Action<IInitializable, InitializationStatus>? OnServiceInitialized;

    public bool IsSupportedByCurrentPlatform => false;
    public string ServiceName => serviceName;
    public List<IEventAds> SupportedAdsModules { get; } = [];
    public bool IsAsyncInitializationEnabled => false;
    public void PreInitialize() { }
    public void SetUserConsent(bool isConsentAvailable) { }
    public void Initialize() => OnServiceInitialized?.Invoke(this, InitializationStatus.Skipped);
}
