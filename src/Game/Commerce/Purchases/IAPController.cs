using Brakkel.Analytics;
using Brakkel.Core;
using Brakkel.UI;
using Modules.General.Abstraction;

namespace Brakkel.Commerce;

public sealed class IAPController(ILocalizationProvider localizationProvider, IPopupWindowController popupWindowController) : IIAPController
{
    const string NoInternetKey = "no_internetConnection";

    IStoreManager? storeManager;

    IStoreManager Store => storeManager ??= Services.GetService<IStoreManager>()
        ?? throw new InvalidOperationException("Store manager is not found. Please check the initialization and call sequences!");

    public bool IsInitialized => Store.IsInitialized;
    public IReadOnlyList<IStoreItem> AllStoreItems => Store.StoreItems;
    public IStoreItem? GetStoreItem(string identifier) => Store.GetStoreItem(identifier);

    public void PurchaseItem(string identifier, Func<IPurchaseItemResult, bool>? callback, string placement = "", bool showErrorWindow = true)
    {
        if (GetStoreItem(identifier) is { } item)
            PurchaseItem(item, callback, placement, showErrorWindow);
        else
            Fail(new PurchaseItemResult(null, PurchaseItemResultCode.Failed, $"The store does not sell '{identifier}'."), callback, showErrorWindow);
    }

    public void PurchaseItem(IStoreItem item, Func<IPurchaseItemResult, bool>? callback, string placement = "", bool showErrorWindow = true)
    {
        if (!IsInitialized)
        {
            CustomDebug.Log($"[IAPController] Fail to purchase {item.Identifier} - StoreManager is not initialized");
            string reason = localizationProvider.Get(NoInternetKey);
            popupWindowController.ShowPaymentError(reason, null);
            callback?.Invoke(new PurchaseItemResult(item, PurchaseItemResultCode.Failed, reason));
            return;
        }
        popupWindowController.ShowShopLoading(true);
        Store.PurchaseItem(item, result =>
        {
            popupWindowController.ShowShopLoading(false);
            return result.IsSucceeded ? callback?.Invoke(result) ?? true : Fail(result, callback, showErrorWindow);
        }, placement);
    }

    bool Fail(IPurchaseItemResult result, Func<IPurchaseItemResult, bool>? callback, bool showErrorWindow)
    {
        if (showErrorWindow)
        {
            popupWindowController.ShowPaymentError(result.Message ?? "", null);
            PurchaseEventsHelper.SendIapFailedAnalytics(result.StoreItem, result.ResultCode, result.Message);
        }
        return callback?.Invoke(result) ?? false;
    }

    public void AddItemDataReceivedListener(Action<IStoreItem> listener) => Store.ItemDataReceived += listener;
    public void RemoveItemDataReceivedListener(Action<IStoreItem> listener) => Store.ItemDataReceived -= listener;
    public void AddPurchaseCompleteListener(Func<IPurchaseItemResult, bool> listener) => Store.AddPurchaseCompleteListener(listener);
    public void RemovePurchaseCompleteListener(Func<IPurchaseItemResult, bool> listener) => Store.RemovePurchaseCompleteListener(listener);
}
