namespace Brakkel.Meta;

/// <summary>The contents of a chest in one chapter.</summary>
public interface IChapterChestRewardData
{
    List<ChestInfoCardsRarityDrops> CardsRarity { get; }
    List<AdditionalChestInfoCardsRarityDrops>? AdditionalCardsRarity { get; }
    int GetCurrency(ECurrencyType type);
}
