namespace Modules.General.Abstraction;

/// A product of the store.
public interface IStoreItem
{
    /// Its name in the game's tables, and the one under which the store keeps it.
    string Identifier { get; }
    string ProductId { get; }
    /// What products of its kind cost; known before the store has answered.
    float TierPrice { get; }
    /// As the store writes it, with its currency, and as a number. Both wait for the store's answer.
    string LocalizedPrice { get; }
    string RealPrice { get; }
    bool IsPriceActual { get; }

    bool IsSubscription => SubscriptionType != SubscriptionType.None;
    SubscriptionType SubscriptionType => SubscriptionType.None;

    event Action<IStoreItem>? DataReceived;
}
