using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Commerce;

/// The deals that are drawn every day, and the chest beside them.
public class DailyDealsShopInfo : TableBasedDataAsset
{
    const string FirstChapter = "chapter_1";

    public string AdsSlotItemKey = "";
    /// The first chests ever opened, in this order.
    public string[] FirstAdsSlotItemKeysSequence = [];
    int sectionUpdateTimeInMinutes;
    int maxCardsCountInShop = 5;
    Sprite? chestBackground;
    /// Chests a day.
    int adsSlotLevels = 4;
    int dailyAdsDelayMin = 1;
    string sheetName = "";
    /// By chapter, counted from 1.
    Dictionary<int, ChapterDailyDealsInfo> chapterToDailyDealsInfo = [];
    /// How many deals each rarity has.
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
        try
        {
            var rows = CommonContentSettings.Parse(text);
            AdsSlotItemKey = rows["ADS-slot item key"].GetString(FirstChapter);
            adsSlotLevels = rows["ADS-slot levels"].GetInt(FirstChapter);
            dailyAdsDelayMin = rows["DailyAdsDelayMin"].GetInt(FirstChapter);
            countSlotRarity = new[] { CardRarity.Common, CardRarity.Epic, CardRarity.Good, CardRarity.Rare }.ToDictionary(r => r,
                r => new CountMinMaxData { Min = rows[$"{r} min slot count"].GetInt(FirstChapter), Max = rows[$"{r} max slot count"].GetInt(FirstChapter) });
            chapterToDailyDealsInfo = [];
            var columns = rows.Values.First().ParamToValue;
            for (int n = 1; columns.ContainsKey($"chapter_{n}"); n++)
                chapterToDailyDealsInfo[n] = ReadChapter(rows, $"chapter_{n}");
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
            return false;
        }
    }

    static ChapterDailyDealsInfo ReadChapter(Dictionary<string, SheetRow> rows, string chapter)
    {
        var info = new ChapterDailyDealsInfo();
        for (var rarity = CardRarity.Common; rarity <= CardRarity.Epic; rarity++)
        {
            info.cardRarityToCountMinMax[rarity] = new() { Min = rows[$"{rarity} Min"].GetInt(chapter), Max = rows[$"{rarity} Max"].GetInt(chapter) };
            string gems = rows[$"{rarity} HardModifier"].GetString(chapter);
            bool isHard = gems.Length > 0;
            info.cardsRarePriceModifier.Add(new()
            {
                CardRarity = rarity,
                IsHardModifier = isHard,
                Modifier = SheetDataHelper.ParseFloat(isHard ? gems : rows[$"{rarity} GoldModifier"].GetString(chapter)),
            });
        }
        return info;
    }
}
