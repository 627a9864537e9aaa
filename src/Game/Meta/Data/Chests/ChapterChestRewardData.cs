using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

public class ChapterChestRewardData : IChapterChestRewardData
{
    static readonly CardRarity[] rarities = [CardRarity.Common, CardRarity.Good, CardRarity.Rare, CardRarity.Epic];

    List<ChestInfoCardsRarityDrops> cardsRarity = [];
    List<AdditionalChestInfoCardsRarityDrops> additionalCardsRarity = [];
    [TableValue("Currency Min"), AtLeast(0)] int softCurrencyMin;
    [TableValue("Currency Max"), AtLeast(0)] int softCurrencyMax;

    public List<ChestInfoCardsRarityDrops> CardsRarity => cardsRarity;
    public int SoftCurrencyMin => softCurrencyMin;
    public int SoftCurrencyMax => softCurrencyMax;

    public List<AdditionalChestInfoCardsRarityDrops>? AdditionalCardsRarity => additionalCardsRarity;

    /// <summary>Draws a new random amount for each call.</summary>
    public int GetCurrency(ECurrencyType type) => type == ECurrencyType.Soft ? Luck.Range(softCurrencyMin, softCurrencyMax + 1) : 0;

    public void SetRemoteData(SheetRow row)
    {
        foreach (var rarity in rarities)
            if (row.Has($"{rarity} Count") && row.Has($"{rarity} Drops Count"))
                cardsRarity.Add(new() { Rarity = rarity, Count = row.GetCount($"{rarity} Count"), DropsCount = row.GetCount($"{rarity} Drops Count") });
        for (var rarity = CardRarity.Good; rarity <= CardRarity.Legendary; rarity++)
            if (row.Has($"{rarity} probable drop count") && row.Has($"{rarity} probable drop chance"))
                additionalCardsRarity.Add(new()
                {
                    Rarity = rarity,
                    Count = row.GetCount($"{rarity} probable drop count"),
                    Chance = row.GetChance($"{rarity} probable drop chance"),
                });
        row.Fill(this);
    }
}
