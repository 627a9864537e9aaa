namespace Brakkel.Meta;

/// So many copies of cards of one rarity, spread over so many drops.
public class ChestInfoCardsRarityDrops
{
    public CardRarity Rarity;
    public int Count, DropsCount;
}
