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
        try
        {
            var rows = CommonContentSettings.Parse(text);
            AdsSlotItemKey = rows["Ad_Chest_Id"].GetString("chapter_1");
            (chapterToAdChestsInfo, chapterToRequiredAdViews) = ([], []);
            var chests = new List<string>();
            var columns = rows.Values.First().ParamToValue;
            for (int n = 1; columns.ContainsKey($"chapter_{n}"); n++)
            {
                chapterToAdChestsInfo[n] = new();
                chests.Add(rows["Ad_Chest_Id"].GetString($"chapter_{n}"));
                chapterToRequiredAdViews[n] = rows["Ad_Count"].GetInt($"chapter_{n}");
            }
            FirstAdsSlotItemKeysSequence = [.. chests];
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
            return false;
        }
    }
}
