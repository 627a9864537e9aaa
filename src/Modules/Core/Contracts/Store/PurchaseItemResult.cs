namespace Modules.General.Abstraction;

public sealed record PurchaseItemResult(IStoreItem? StoreItem, PurchaseItemResultCode ResultCode, string? Message = null) : IPurchaseItemResult
{
    public bool IsSucceeded => ResultCode == PurchaseItemResultCode.Ok;
}
