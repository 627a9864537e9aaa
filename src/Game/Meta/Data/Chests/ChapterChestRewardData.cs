using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

public class ChapterChestRewardData : IChapterChestRewardData
{
    static readonly CardRarity[] rarities = [CardRarity.Common, CardRarity.Good, CardRarity.Rare, CardRarity.Epic];

    List<ChestInfoCardsRarityDrops> cardsRarity = [];
    List<AdditionalChestInfoCardsRarityDrops> additionalCardsRarity = [];
    int softCurrencyMin;
    int softCurrencyMax;

    public List<ChestInfoCardsRarityDrops> CardsRarity => cardsRarity;
    public int SoftCurrencyMin => softCurrencyMin;
    public int SoftCurrencyMax => softCurrencyMax;

    public List<AdditionalChestInfoCardsRarityDrops>? AdditionalCardsRarity => additionalCardsRarity;

    /// Drawn anew at each call.
    public int GetCurrency(ECurrencyType type) => type == ECurrencyType.Soft ? Luck.Range(softCurrencyMin, softCurrencyMax + 1) : 0;

    public void SetRemoteData(SheetRow row)
    {
        foreach (var rarity in rarities)
            if (row.Has($"{rarity} Count") && row.Has($"{rarity} Drops Count"))
                cardsRarity.Add(new() { Rarity = rarity, Count = row.GetInt($"{rarity} Count"), DropsCount = row.GetInt($"{rarity} Drops Count") });
        for (var rarity = CardRarity.Good; rarity <= CardRarity.Legendary; rarity++)
            if (row.Has($"{rarity} probable drop count") && row.Has($"{rarity} probable drop chance"))
                additionalCardsRarity.Add(new()
                {
                    Rarity = rarity,
                    Count = row.GetInt($"{rarity} probable drop count"),
                    Chance = SheetDataHelper.ParseFloat(row.GetString($"{rarity} probable drop chance")),
                });
        softCurrencyMin = row.GetInt("Currency Min");
        softCurrencyMax = row.GetInt("Currency Max");
    }
}
