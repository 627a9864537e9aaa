namespace Modules.General.Abstraction;

/// How a purchase has ended.
public interface IPurchaseItemResult
{
    bool IsSucceeded { get; }
    IStoreItem? StoreItem { get; }
    PurchaseItemResultCode ResultCode { get; }
    string? Message { get; }
}
