namespace Brakkel.Meta;

/// What a chest holds in one chapter.
public interface IChapterChestRewardData
{
    List<ChestInfoCardsRarityDrops> CardsRarity { get; }
    List<AdditionalChestInfoCardsRarityDrops>? AdditionalCardsRarity { get; }
    int GetCurrency(ECurrencyType type);
}
