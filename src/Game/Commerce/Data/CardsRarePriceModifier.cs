using Brakkel.Meta;

namespace Brakkel.Commerce;

/// <summary>The price for one copy of a card, for cards of one rarity.</summary>
public class CardsRarePriceModifier
{
    public CardRarity CardRarity;
    public float RarityModifier;
    public float Modifier;
    /// <summary>Whether the price is in gems instead of coins.</summary>
    public bool IsHardModifier;
}
