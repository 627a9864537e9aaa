namespace Brakkel.Meta;

public class AdditionalChestInfoCardsRarityDrops
{
    public CardRarity Rarity;
    public int Count;
    /// <summary>A value from 0 to 1.</summary>
    public float Chance;
}
