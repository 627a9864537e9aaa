using Brakkel.Core;
using Modules.General.Abstraction;

namespace Modules.AppsFlyer;

/// For a game that reports its purchases here only.
[InitQueueService(-7500, typeof(IPurchaseAnalyticsAppsflyer))]
public sealed class PurchaseAnalyticsImplementor : IPurchaseAnalyticsAppsflyer
{
    public string AnalyticsUserId => ZqAppsFlyerManager.ZqAppsFlyerGetAppsFlyerUID();
    public string AnalyticsAppId => ZqAppsFlyerSettings.AppID;
    public void LogPurchase(PurchaseData purchaseParameters) => ZqAppsFlyerManager.LogPurchase(purchaseParameters);
}
