using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Tarnlet.Subscriptions;

/// <summary>The button and the prices of one subscription.</summary>
public class SubscriptionButtonSettings
{
    public SubscriptionType subscriptionType;
    public Button subscriptionButton = null!;
    public Label? priceLabel, trialPriceLabel;

    /// <summary>The store's product for this subscription, or null when there is none.</summary>
    public IStoreItem? storeItem;
}
