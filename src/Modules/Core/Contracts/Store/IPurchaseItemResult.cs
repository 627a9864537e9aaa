namespace Modules.General.Abstraction;

public interface IPurchaseItemResult
{
    bool IsSucceeded { get; }
    IStoreItem? StoreItem { get; }
    PurchaseItemResultCode ResultCode { get; }
    string? Message { get; }
}
