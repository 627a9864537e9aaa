namespace Brakkel.Meta;

/// <summary>The number of cards of one rarity, and the number of drops over which they are spread.</summary>
public class ChestInfoCardsRarityDrops
{
    public CardRarity Rarity;
    public int Count, DropsCount;
}
