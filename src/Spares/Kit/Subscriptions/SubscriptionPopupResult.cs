/*
 * Tells the close callback how the subscription offer ended.
 */
namespace Modules.Tarnlet.Subscriptions;

public enum SubscriptionPopupResult { SubscriptionClosed = 3 }
