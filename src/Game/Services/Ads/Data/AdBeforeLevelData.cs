using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Ads;

/// An advert before a level adds a reward to its result. Only the first entry is used.
public class AdBeforeLevelData : TableBasedDataAsset
{
    List<AdBeforeLevelModel> adsBeforeLevel = [];
    string sheetName = "";

    public List<AdBeforeLevelModel> AdsBeforeLevel => adsBeforeLevel;

    /// Tells only whether the table came.
    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset)
    {
        if (await ReadTable(sheetName, sheetNameToGid, timeOffset) is not { } text)
            return false;
        ParseAdBeforeLevel(text);
        return true;
    }

    /// Updates the known ones, adds the new ones, and drops what the table no longer has.
    public bool ParseAdBeforeLevel(string text)
    {
        var imported = new HashSet<string>();
        foreach (var (key, row) in CommonContentSettings.Parse(text))
            try
            {
                var model = adsBeforeLevel.Find(a => a.Id == key);
                if (model is null)
                    adsBeforeLevel.Add(model = new());
                model.SetRemoteData(row);
                imported.Add(key);
                Tell("update offer info for : " + key);
            }
            catch (Exception error)
            {
                Log.Error($"Failed to update offer: {key}: {error.Message}");
                Log.Error(error.StackTrace ?? "");
                return false;
            }
        adsBeforeLevel.RemoveAll(a => !imported.Contains(a.Id));
        return true;
    }
}
