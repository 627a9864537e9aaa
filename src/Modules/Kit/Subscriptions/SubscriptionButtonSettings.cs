using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Tarnlet.Subscriptions;

/// One way to subscribe.
public class SubscriptionButtonSettings
{
    public SubscriptionType subscriptionType;
    public Button subscriptionButton = null!;
    public Label? priceLabel, trialPriceLabel;

    /// What the store sells for it; null where it sells nothing.
    public IStoreItem? storeItem;
}
