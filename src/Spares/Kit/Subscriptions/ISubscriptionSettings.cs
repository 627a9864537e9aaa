using Brakkel.Engine;

namespace Modules.Tarnlet.Subscriptions;

public interface ISubscriptionSettings
{
    /// <summary>The parent of the popup that welcomes a new subscriber.</summary>
    Transform? subscriptionPurchasedRoot { get; }
    /// <summary>Called when something has failed.</summary>
    Action<Subscription.ResultTypes>? OnResultType { get; }
    Action<SubscriptionPopupResult>? CloseCallback { get; }
    Func<ISubscriptionPurchasedSettings?>? GetPopupSubscriptionPurchasedSettings { get; }
}
