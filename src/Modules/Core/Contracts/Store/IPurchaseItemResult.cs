namespace Modules.General.Abstraction;

/// The result of a purchase.
public interface IPurchaseItemResult
{
    bool IsSucceeded { get; }
    IStoreItem? StoreItem { get; }
    PurchaseItemResultCode ResultCode { get; }
    string? Message { get; }
}
