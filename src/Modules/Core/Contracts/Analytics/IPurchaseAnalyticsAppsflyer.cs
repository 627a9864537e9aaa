namespace Modules.General.Abstraction;

public interface IPurchaseAnalyticsAppsflyer
{
    string AnalyticsUserId { get; }
    string AnalyticsAppId { get; }
    void LogPurchase(PurchaseData purchaseParameters);
}
