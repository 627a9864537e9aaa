namespace Modules.General.Abstraction;

public interface IPurchaseAnalyticsAdjust
{
    string AdjustUserId { get; }
    string AdjustAppToken { get; }
    void LogAdjustPurchase(PurchaseData purchaseParameters);
}
