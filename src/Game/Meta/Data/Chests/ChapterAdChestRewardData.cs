using Brakkel.Composition;

namespace Brakkel.Meta;

/// <summary>The contents of a chest in one chapter, for chests that the player gets for watching adverts.</summary>
public class ChapterAdChestRewardData : IChapterChestRewardData
{
    static readonly CardRarity[] rarities = [CardRarity.Common, CardRarity.Good, CardRarity.Rare, CardRarity.Epic];

    List<ChestInfoCardsRarityDrops> cardsRarity = [];
    [TableValue("Soft Currency Count"), AtLeast(0)] int softCurrency;
    [TableValue("Hard Currency Count"), AtLeast(0)] int hardCurrency;

    public List<ChestInfoCardsRarityDrops> CardsRarity => cardsRarity;

    public List<AdditionalChestInfoCardsRarityDrops>? AdditionalCardsRarity => null;

    public int GetCurrency(ECurrencyType type) => type switch
    {
        ECurrencyType.Soft => softCurrency,
        ECurrencyType.Hard => hardCurrency,
        _ => 0,
    };

    public void SetRemoteData(SheetRow row)
    {
        foreach (var rarity in rarities)
            if (row.Has($"{rarity} Count") && row.GetCount($"{rarity} Count") is var count)
                cardsRarity.Add(new() { Rarity = rarity, Count = count, DropsCount = count });
        row.Fill(this);
    }
}
