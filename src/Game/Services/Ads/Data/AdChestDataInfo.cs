using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Ads;

/// The chest that is paid by adverts.
public class AdChestDataInfo : TableBasedDataAsset
{
    public string AdsSlotItemKey = "";
    /// Given in turn.
    public string[] FirstAdsSlotItemKeysSequence = [];
    Sprite? chestBackground;
    string sheetName = "";
    /// By chapter, counted from 1.
    public Dictionary<int, ChapterAdChestInfo> chapterToAdChestsInfo = [];
    public Dictionary<int, int> chapterToRequiredAdViews = [];

    public Sprite? ChestBackground => chestBackground;

    public static string[] adsSlotItemKey => DataHub.Instance.Chests.Ids;

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && ParseData(text);

    public bool ParseData(string text)
    {
        var chests = new List<string>();
        (chapterToAdChestsInfo, chapterToRequiredAdViews) = ([], []);
        bool areRead = true;
        foreach (var (n, chapter) in SheetColumn.OfChapters(CommonContentSettings.Parse(text)))
        {
            chapterToAdChestsInfo[n] = new();
            areRead &= chapter.TryRead(row => chests.Add(row.GetName("Ad_Chest_Id", Named.Chest))) & chapter.TryRead(row => chapterToRequiredAdViews[n] = row.GetCount("Ad_Count"));
        }
        AdsSlotItemKey = chests.FirstOrDefault("");
        FirstAdsSlotItemKeysSequence = [.. chests];
        return areRead;
    }
}
