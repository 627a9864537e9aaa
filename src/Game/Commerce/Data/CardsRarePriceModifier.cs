using Brakkel.Meta;

namespace Brakkel.Commerce;

/// What a copy of a card of one rarity costs.
public class CardsRarePriceModifier
{
    public CardRarity CardRarity;
    public float RarityModifier;
    public float Modifier;
    /// In gems.
    public bool IsHardModifier;
}
