namespace Modules.General.Abstraction;

/// The store in which players buy for money. It answers on the main thread.
public interface IStoreManager
{
    bool IsInitialized { get; }
    IReadOnlyList<IStoreItem> StoreItems { get; }

    /// Null in a store without subscriptions.
    ISubscriptionRewardManager? SubscriptionRewardManager => null;

    /// A product's price has arrived.
    event Action<IStoreItem>? ItemDataReceived;

    IStoreItem? GetStoreItem(string identifier);

    /// The callback hears of this one purchase, after the listeners. It answers whether the goods were handed over.
    void PurchaseItem(IStoreItem item, Func<IPurchaseItemResult, bool>? callback = null, string payload = "");

    /// Listeners hear of every purchase that has ended, however it did.
    void AddPurchaseCompleteListener(Func<IPurchaseItemResult, bool> listener);
    void RemovePurchaseCompleteListener(Func<IPurchaseItemResult, bool> listener);
}
