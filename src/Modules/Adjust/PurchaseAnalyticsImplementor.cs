using Brakkel.Core;
using Modules.AppsFlyer;
using Modules.General.Abstraction;

namespace Modules.Adjust;

/// <summary>Reports purchases to both AppsFlyer and Adjust.</summary>
[InitQueueService(-7500, typeof(IPurchaseAnalytics))]
public sealed class PurchaseAnalyticsImplementor : IPurchaseAnalytics
{
    public string AnalyticsUserId => ZqAppsFlyerManager.ZqAppsFlyerGetAppsFlyerUID();
    public string AnalyticsAppId => ZqAppsFlyerSettings.AppID;
    public string AdjustUserId => ZqAdjustManager.GetAdjustUID();
    public string AdjustAppToken => ZqAdjustSettings.AppToken;
    public void LogPurchase(PurchaseData purchaseParameters) => ZqAppsFlyerManager.LogPurchase(purchaseParameters);
    public void LogAdjustPurchase(PurchaseData purchaseParameters) => ZqAdjustManager.LogPurchase(purchaseParameters);
}
