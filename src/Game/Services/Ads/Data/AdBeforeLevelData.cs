using Brakkel.Composition;

namespace Brakkel.Ads;

/// <summary>Adverts before a level that add a reward to its result. Only the first entry is used.</summary>
public class AdBeforeLevelData : TableBasedDataAsset
{
    List<AdBeforeLevelModel> adsBeforeLevel = [];
    string sheetName = "";

    public List<AdBeforeLevelModel> AdsBeforeLevel => adsBeforeLevel;
    /// <summary>The entry that the game uses: the first one, or null when there is none.</summary>
    public AdBeforeLevelModel? Current => adsBeforeLevel.FirstOrDefault();

    /// <summary>Returns whether the table exists, even if some of its rows can't be read.</summary>
    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset)
    {
        if (await ReadTable(sheetName, sheetNameToGid, timeOffset) is not { } text)
            return false;
        ParseAdBeforeLevel(text);
        return true;
    }

    public bool ParseAdBeforeLevel(string text) =>
        UpdateRecords(CommonContentSettings.Parse(text).Values, adsBeforeLevel, static o => o.Id, static (o, row) => o.SetRemoteData(row), "update offer info for : ");
}
