using Brakkel.Meta;

namespace Brakkel.Commerce;

public class ChapterDailyDealsInfo
{
    /// <summary>The number of copies in one deal, by rarity: from `Min` to one less than `Max`, or `Min` when both are the same.</summary>
    public Dictionary<CardRarity, CountMinMaxData> cardRarityToCountMinMax = [];
    public List<CardsRarePriceModifier> cardsRarePriceModifier = [];

    public CardsRarePriceModifier? GetCardsRarePriceModifier(CardRarity rarity) => cardsRarePriceModifier.Find(m => m.CardRarity == rarity);
}
