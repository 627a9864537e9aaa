using Brakkel.Core;
using Modules.General.Abstraction;

namespace Brakkel.Analytics;

/// Stands in for a back-end that this machine cannot reach. It reports that it was skipped, so nothing is ever sent to it.
public abstract class AbsentBackEnd : IAnalyticsService
{
    public event Action<IInitializable, InitializationStatus>? OnServiceInitialized;

    public bool IsAsyncWorkAvailable => false;
    public bool IsAsyncInitializationEnabled => false;
    public void PreInitialize() { }
    public void SetUserConsent(bool isConsentAvailable) { }
    public void Initialize() => OnServiceInitialized?.Invoke(this, InitializationStatus.Skipped);
    public void SetDeviceId(string userId) { }
    public void SetInstallData(InstallData data) { }
    public void SendEvent(string eventName, Dictionary<string, string>? parameters) { }
    public void SendConversionEvent(string eventName, Dictionary<string, object> parameters) { }
    public void SendImpressionEvent(string eventName, string impressionJsonData, string adIdentifier, float revenue, string sessionId) { }
    public void SetUserProperty(string propertyName, string propertyValue) { }
}
