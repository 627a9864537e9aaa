using Brakkel.Core;
using Modules.Analytics;
using Modules.General.Abstraction;

namespace Modules.Adjust;

/// <summary>Sends events and advert revenue to Adjust.</summary>
public sealed class AdjustAnalyticsServiceImplementor(ZqAdjustSettings adjustSettings) : IAnalyticsService
{
    string deviceId = "";
    InstallData installData;

    public event Action<IInitializable, InitializationStatus>? OnServiceInitialized;

    public bool IsAsyncWorkAvailable => true;
    public bool IsAsyncInitializationEnabled => false;
    public void PreInitialize() { }
    public void SetDeviceId(string userId) => deviceId = userId;
    public void SetInstallData(InstallData data) => installData = data;
    public void SetUserConsent(bool isConsentAvailable) => ZqAdjustManager.SetUserConsent(isConsentAvailable);

    public void Initialize()
    {
        ZqAdjustManager.OnAdjustInit += OnAdjustInit;
        ZqAdjustManager.SetInstallData(installData.uid, installData.date);
        ZqAdjustManager.Initialize(adjustSettings, deviceId);
    }

    void OnAdjustInit(bool isStarted)
    {
        ZqAdjustManager.OnAdjustInit -= OnAdjustInit;
        OnServiceInitialized?.Invoke(this, isStarted ? InitializationStatus.Success : InitializationStatus.Failed);
    }

    public void SendEvent(string eventName, Dictionary<string, string>? parameters) =>
        WorkerTask.Run(() => ZqAdjustManager.LogRichEvent(eventName, parameters));

    public void SendConversionEvent(string eventName, Dictionary<string, object> parameters) => ZqAdjustManager.TrackAdRevenue(parameters);
    public void SendImpressionEvent(string eventName, string impressionJsonData, string adIdentifier, float revenue, string sessionId) { }
    public void SetUserProperty(string propertyName, string propertyValue) { }

    public void LogPurchase(PurchaseData purchase) => ZqAdjustManager.LogPurchase(purchase);
    public string GetAdjustUID() => ZqAdjustManager.GetAdjustUID();
}
