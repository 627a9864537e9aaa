using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Ads;

/// <summary>The configuration of the chest that the player gets for watching adverts.</summary>
public class AdChestDataInfo : TableBasedDataAsset
{
    public string AdsSlotItemKey = "";
    /// <summary>The ids of the chests, which are given in turn.</summary>
    public string[] FirstAdsSlotItemKeysSequence = [];
    Sprite? chestBackground;
    string sheetName = "";
    /// <summary>Both maps use the number of the chapter, counted from 1.</summary>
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
