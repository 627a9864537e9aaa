namespace Modules.General.Abstraction;

/// <summary>The store in which players pay with real money. It calls back on the main thread.</summary>
public interface IStoreManager
{
    bool IsInitialized { get; }
    IReadOnlyList<IStoreItem> StoreItems { get; }

    /// <summary>Null when the store has no subscriptions.</summary>
    ISubscriptionRewardManager? SubscriptionRewardManager => null;

    /// <summary>Raised when the price of a product has arrived.</summary>
    event Action<IStoreItem>? ItemDataReceived;

    IStoreItem? GetStoreItem(string identifier);

    /// <summary>Buys a product. The callback is called after the listeners; it returns whether the product was handed over to the player.</summary>
    void PurchaseItem(IStoreItem item, Func<IPurchaseItemResult, bool>? callback = null, string payload = "");

    /// <summary>Adds a listener that is called whenever a purchase has ended, successfully or not.</summary>
    void AddPurchaseCompleteListener(Func<IPurchaseItemResult, bool> listener);
    void RemovePurchaseCompleteListener(Func<IPurchaseItemResult, bool> listener);
}
