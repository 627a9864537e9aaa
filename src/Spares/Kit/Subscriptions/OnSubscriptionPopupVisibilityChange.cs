/*
 * Tells listeners that a subscription offer was enabled (true) or disabled (false).
 */
using Modules.General.Abstraction;

namespace Modules.Tarnlet.Subscriptions;

public sealed record OnSubscriptionPopupVisibilityChange(bool isOn) : IEvent;
