using Brakkel.Engine;

namespace Modules.Tarnlet.Subscriptions;

public interface ISubscriptionSettings
{
    /// Where the popup that welcomes a new subscriber belongs.
    Transform? subscriptionPurchasedRoot { get; }
    /// Something did not work.
    Action<Subscription.ResultTypes>? OnResultType { get; }
    Action<SubscriptionPopupResult>? CloseCallback { get; }
    Func<ISubscriptionPurchasedSettings?>? GetPopupSubscriptionPurchasedSettings { get; }
}
