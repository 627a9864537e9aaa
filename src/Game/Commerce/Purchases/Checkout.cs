using Brakkel.Analytics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Platform;
using Brakkel.UI;
using Modules.General.Abstraction;

namespace Brakkel.Commerce;

/// The one way to buy for money, one purchase at a time: whoever presses meanwhile is not heard. A battle stands still until it is over.
/// Goods are given, and noted as bought, at once when the store has been paid: no file knows one without the other.
public sealed class Checkout(
    IIAPController store, IPopupWindowController popupWindowController, ILocalizationProvider localizationProvider, IStateChangeController states, GamePause gamePause)
{
    /// The store is being asked.
    public bool IsBuying { get; private set; }

    /// One of the two is called; of a failure the player has read by then.
    public void Buy(string productId, Action<IStoreItem> give, Action? failed = null)
    {
        if (IsBuying)
            return;
        var pause = states.State == EGameState.InGame ? gamePause.Hold() : null;
        if (!store.IsInitialized)
        {
            Log.Error($"NoInternetConnection. iapController.IsInitialized = {store.IsInitialized}");
            Fail(localizationProvider.Get("no_internetConnection"));
            return;
        }
        IsBuying = true;
        store.PurchaseItem(productId, result =>
        {
            IsBuying = false;
            if (result.IsSucceeded)
                using (pause)
                    give(result.StoreItem!);
            else
            {
                Fail(result.Message ?? "");
                PurchaseEventsHelper.SendIapFailedAnalytics(result.StoreItem, result.ResultCode, result.Message);
            }
            return result.IsSucceeded;
        }, showErrorWindow: false);

        void Fail(string message) => popupWindowController.ShowPaymentError(message, () =>
        {
            pause?.Dispose();
            failed?.Invoke();
        });
    }
}
