using Brakkel.Meta;

namespace Brakkel.Commerce;

public class ChapterDailyDealsInfo
{
    /// Copies in one deal.
    public Dictionary<CardRarity, CountMinMaxData> cardRarityToCountMinMax = [];
    public List<CardsRarePriceModifier> cardsRarePriceModifier = [];

    public CardsRarePriceModifier? GetCardsRarePriceModifier(CardRarity rarity) => cardsRarePriceModifier.Find(m => m.CardRarity == rarity);
}
