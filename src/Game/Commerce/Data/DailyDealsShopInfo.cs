using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Commerce;

/// <summary>The settings of the deals that are drawn every day, and of the chest beside them.</summary>
public class DailyDealsShopInfo : TableBasedDataAsset
{
    const string FirstChapter = "chapter_1";
    static readonly CardRarity[] rarities = [CardRarity.Common, CardRarity.Epic, CardRarity.Good, CardRarity.Rare];

    [TableValue("ADS-slot item key"), Names(Named.Chest)] public string AdsSlotItemKey = "";
    /// <summary>The chests that a new player gets first, in this order, instead of the usual one.</summary>
    [Names(Named.Chest)] public string[] FirstAdsSlotItemKeysSequence = [];
    int sectionUpdateTimeInMinutes;
    int maxCardsCountInShop = 5;
    Sprite? chestBackground;
    /// <summary>The number of chests per day.</summary>
    [TableValue("ADS-slot levels"), AtLeast(0)] int adsSlotLevels = 4;
    [TableValue("DailyAdsDelayMin"), AtLeast(0)] int dailyAdsDelayMin = 1;
    string sheetName = "";
    /// <summary>The deals of each chapter, counted from 1.</summary>
    Dictionary<int, ChapterDailyDealsInfo> chapterToDailyDealsInfo = [];
    /// <summary>The smallest and largest number of deals for each rarity.</summary>
    Dictionary<CardRarity, CountMinMaxData> countSlotRarity = [];

    public int SectionUpdateTimeInMinutes => sectionUpdateTimeInMinutes;
    public int MaxCardsCountInShop => maxCardsCountInShop;
    public Sprite? ChestBackground => chestBackground;
    public int AdsSlotLevels => adsSlotLevels;
    public int DailyAdsDelayMin => dailyAdsDelayMin;
    public Dictionary<int, ChapterDailyDealsInfo> ChapterToDailyDealsInfo => chapterToDailyDealsInfo;
    public Dictionary<CardRarity, CountMinMaxData> CountSlotRarity => countSlotRarity;

    public static string[] adsSlotItemKey => DataHub.Instance.Chests.Ids;

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && ParseData(text);

    public bool ParseData(string text)
    {
        var rows = CommonContentSettings.Parse(text);
        var first = new SheetColumn(rows, FirstChapter);
        first.Fill(this);
        (countSlotRarity, chapterToDailyDealsInfo) = ([], []);
        // A rarity with a wrong setting has no deals.
        bool areRead = rarities.Count(rarity => !first.TryRead(row => countSlotRarity[rarity] = ReadRange(row, $"{rarity} min slot count", $"{rarity} max slot count"))) == 0;
        foreach (var (n, chapter) in SheetColumn.OfChapters(rows))
        {
            var info = chapterToDailyDealsInfo[n] = new();
            areRead &= rarities.Count(rarity => !chapter.TryRead(row => ReadRarity(row, rarity, info))) == 0;
        }
        return areRead;
    }

    static CountMinMaxData ReadRange(SheetRow row, string least, string most) => new() { Min = row.GetCount(least), Max = row.GetCount(most) };

    static void ReadRarity(SheetRow chapter, CardRarity rarity, ChapterDailyDealsInfo info)
    {
        info.cardRarityToCountMinMax[rarity] = ReadRange(chapter, $"{rarity} Min", $"{rarity} Max");
        bool isHard = chapter.Has($"{rarity} HardModifier");
        info.cardsRarePriceModifier.Add(new() { CardRarity = rarity, IsHardModifier = isHard, Modifier = chapter.GetAmount(isHard ? $"{rarity} HardModifier" : $"{rarity} GoldModifier") });
    }
}
