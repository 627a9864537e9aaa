namespace Brakkel.Meta;

public class AdditionalChestInfoCardsRarityDrops
{
    public CardRarity Rarity;
    public int Count;
    /// A value from 0 to 1.
    public float Chance;
}
