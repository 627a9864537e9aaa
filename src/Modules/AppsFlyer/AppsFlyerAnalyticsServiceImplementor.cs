using System.Globalization;
using Brakkel.Core;
using Modules.Analytics;
using Modules.General.Abstraction;

namespace Modules.AppsFlyer;

/// <summary>Sends events and advert revenue to AppsFlyer, but no conversion events and no user properties.</summary>
public sealed class AppsFlyerAnalyticsServiceImplementor(AppsFlyerSettings appsFlyerSettings) : IAnalyticsService
{
    string deviceId = "";

    public event Action<IInitializable, InitializationStatus>? OnServiceInitialized;

    public bool IsAsyncWorkAvailable => true;
    public bool IsAsyncInitializationEnabled => false;
    public void PreInitialize() { }
    public void SetDeviceId(string userId) => deviceId = userId;
    public void SetInstallData(InstallData data) { }
    public void SetUserConsent(bool isConsentAvailable) => ZqAppsFlyerManager.SetUserConsent(isConsentAvailable);

    public void Initialize()
    {
        ZqAppsFlyerManager.OnAppsFlyerInit += OnAppsFlyerInit;
        ZqAppsFlyerManager.Initialize(appsFlyerSettings, deviceId);
    }

    void OnAppsFlyerInit(ZqAppsFlyerManager.InitializationStatus status)
    {
        ZqAppsFlyerManager.OnAppsFlyerInit -= OnAppsFlyerInit;
        OnServiceInitialized?.Invoke(this, status switch
        {
            ZqAppsFlyerManager.InitializationStatus.None => InitializationStatus.Failed,
            <= ZqAppsFlyerManager.InitializationStatus.Skipped => (InitializationStatus)status,
            _ => InitializationStatus.None,
        });
    }

    public void SendEvent(string eventName, Dictionary<string, string>? parameters) =>
        WorkerTask.Run(() => ZqAppsFlyerManager.LogRichEvent(eventName, parameters));

    public void SendConversionEvent(string eventName, Dictionary<string, object> parameters) { }

    public void SendImpressionEvent(string eventName, string impressionJsonData, string adIdentifier, float revenue, string sessionId) => SendEvent(eventName, new()
    {
        ["unit_id"] = adIdentifier,
        [ZqAppsFlyerEvents.Revenue] = revenue.ToString("F17", CultureInfo.InvariantCulture),
        ["impression_json_data"] = impressionJsonData,
        ["session_id"] = sessionId,
    });

    public void SetUserProperty(string propertyName, string propertyValue) { }

    public void LogPurchase(PurchaseData purchase) => ZqAppsFlyerManager.LogPurchase(purchase);
    public string ZqAppsFlyerGetAppsFlyerUID() => ZqAppsFlyerManager.ZqAppsFlyerGetAppsFlyerUID();
    public void TrackCrossPromoImpression(string appId, Dictionary<string, string> parameters, Action<bool>? callback) =>
        ZqAppsFlyerManager.TrackCrossPromoImpression(appId, parameters, callback);
    public void TrackCrossPromoClick(string appId, Dictionary<string, string> parameters) => ZqAppsFlyerManager.TrackCrossPromoClick(appId, parameters);
}
