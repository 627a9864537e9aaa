using Brakkel.Core;
using Modules.General.Abstraction;

namespace Modules.AppsFlyer;

/// <summary>Reports purchases to AppsFlyer only, for games that don't report them anywhere else.</summary>
[InitQueueService(-7500, typeof(IPurchaseAnalyticsAppsflyer))]
public sealed class PurchaseAnalyticsImplementor : IPurchaseAnalyticsAppsflyer
{
    public string AnalyticsUserId => ZqAppsFlyerManager.ZqAppsFlyerGetAppsFlyerUID();
    public string AnalyticsAppId => ZqAppsFlyerSettings.AppID;
    public void LogPurchase(PurchaseData purchaseParameters) => ZqAppsFlyerManager.LogPurchase(purchaseParameters);
}
