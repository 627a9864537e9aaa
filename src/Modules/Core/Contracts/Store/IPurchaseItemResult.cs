namespace Modules.General.Abstraction;

/// <summary>The result of a purchase.</summary>
public interface IPurchaseItemResult
{
    bool IsSucceeded { get; }
    IStoreItem? StoreItem { get; }
    PurchaseItemResultCode ResultCode { get; }
    string? Message { get; }
}
