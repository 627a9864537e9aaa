using Modules.General.Abstraction;

namespace Brakkel.Commerce;

/// The game's way to the store.
public interface IIAPController
{
    /// Nobody can buy before.
    bool IsInitialized { get; }
    IReadOnlyList<IStoreItem> AllStoreItems { get; }
    /// Null for what the store does not sell.
    IStoreItem? GetStoreItem(string identifier);

    /// The callback hears how it has ended, once, and answers whether it has succeeded. Meanwhile a veil lies over the game.
    void PurchaseItem(string identifier, Func<IPurchaseItemResult, bool>? callback, string placement = "", bool showErrorWindow = true);
    void PurchaseItem(IStoreItem item, Func<IPurchaseItemResult, bool>? callback, string placement = "", bool showErrorWindow = true);

    /// Told when a price has arrived.
    void AddItemDataReceivedListener(Action<IStoreItem> listener);
    void RemoveItemDataReceivedListener(Action<IStoreItem> listener);

    /// Told of every purchase that has ended, failed ones too, before whoever has asked for it.
    void AddPurchaseCompleteListener(Func<IPurchaseItemResult, bool> listener);
    void RemovePurchaseCompleteListener(Func<IPurchaseItemResult, bool> listener);
}
