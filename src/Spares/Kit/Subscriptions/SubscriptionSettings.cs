/*
 * Collects the offer's callbacks and the welcome popup's parent; whatever stays null is skipped or
 * left without a parent.
 */
using Brakkel.Engine;

namespace Modules.Tarnlet.Subscriptions;

public class SubscriptionSettings : ISubscriptionSettings
{
    public Transform? subscriptionPurchasedRoot { get; set; }
    public Action<Subscription.ResultTypes>? OnResultType { get; set; }
    public Action<SubscriptionPopupResult>? CloseCallback { get; set; }
    public Func<ISubscriptionPurchasedSettings?>? GetPopupSubscriptionPurchasedSettings { get; set; }
}
