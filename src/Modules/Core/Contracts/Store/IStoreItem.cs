namespace Modules.General.Abstraction;

/// <summary>A product that the store sells.</summary>
public interface IStoreItem
{
    /// <summary>The product's name in the game's data. The store knows the product by its `ProductId`.</summary>
    string Identifier { get; }
    string ProductId { get; }
    /// <summary>The standard price of the product's price tier. Known before the store has answered.</summary>
    float TierPrice { get; }
    /// <summary>The price as text with its currency. `RealPrice` is the bare number. Both are available only after the store has answered.</summary>
    string LocalizedPrice { get; }
    string RealPrice { get; }
    bool IsPriceActual { get; }

    bool IsSubscription => SubscriptionType != SubscriptionType.None;
    SubscriptionType SubscriptionType => SubscriptionType.None;

    event Action<IStoreItem>? DataReceived;
}
