using Brakkel.Composition;
using Modules.General.Abstraction;

namespace Brakkel.Analytics;

/// <summary>Reports purchases to analytics.</summary>
public static class PurchaseEventsHelper
{
    public const string NoStoreItemIsPresentedId = "null";
    const string NoMessage = "NULL";
    const int LongestMessage = 100;

    public static void SendPurchaseAnalytics(string eventName, string idParameter, string placementParameter, string id, string placement) =>
        ServicesHub.Instance.EventsService.Tell(eventName, new() { [idParameter] = id, [placementParameter] = placement });

    /// <summary>Reports a purchase for real money.</summary>
    public static void SendIapAnalytics(string id, string placement) =>
        SendPurchaseAnalytics(CustomEventName.PurchasesIap, CustomEventParamsName.IapItemId, CustomEventParamsName.IapPlacement, id, placement);

    /// <summary>Reports a purchase for coins or gems.</summary>
    public static void SendIngamePurchaseAnalytics(string id, string placement) =>
        SendPurchaseAnalytics(CustomEventName.PurchasesIngame, CustomEventParamsName.PurchasesIngameId, CustomEventParamsName.PurchasesIngamePlacement, id, placement);

    public static void SendIapFailedAnalytics(IStoreItem? item, PurchaseItemResultCode resultCode, string? message) => ServicesHub.Instance.EventsService.Tell(CustomEventName.IapPurchaseFailed, new()
    {
        [CustomEventParamsName.IapItemId] = item?.Identifier ?? NoStoreItemIsPresentedId,
        [CustomEventParamsName.IapPurchaseResultCode] = resultCode.ToString(),
        [CustomEventParamsName.IapPurchaseMessage] = message is null ? NoMessage : message[..Math.Min(message.Length, LongestMessage)],
    });

    public static void SendDailyChestAnalytics(int level) =>
        ServicesHub.Instance.EventsService.Tell(CustomEventName.DailyDealChestTaken, new() { [CustomEventParamsName.DailyDealChestLevel] = $"{level}" });
}
