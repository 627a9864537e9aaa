using Brakkel.Engine;
using Google.ApiPlugin.Sheets;

namespace Brakkel.Composition;

/// An asset whose balance stands in tables. What the game's own table files say wins over the asset's file.
public abstract class TableBasedDataAsset : DataAsset, ITableBasedDataAsset
{
    public abstract Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset);

    public static CommonContentSettings GetCommonContentSettings() => CommonContentSettings.Instance;

    protected override void WhenLoaded() => TableFiles.Fill(this);

    /// The text of one table; null where there is none.
    protected static Task<string?> ReadTable(string sheetName, IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset)
    {
        if (sheetNameToGid == TableFiles.All)
            return Task.FromResult(TableFiles.Read(sheetName));
        if (sheetNameToGid.TryGetValue(sheetName, out int gid))
            return ReadOnline(gid, timeOffset);
        Log.Error($"No table with name {sheetName} has been found!");
        return Task.FromResult<string?>(null);
    }

    protected static async Task<string?> ReadOnline(int gid, int timeOffset)
    {
        var settings = GetCommonContentSettings();
        var response = await GoogleApiSheetAccess.AccessGoogleSheet(settings.AccessToken, settings.GoogleSheetID, gid, timeOffset);
        return response.IsSucceed ? response.SheetText : null;
    }

    /// Updates the known records of a list, adds the new ones, and drops what the table no longer has.
    /// False when a row cannot be read; those before it have been taken over.
    protected static bool UpdateRecords<T>(string text, List<T> records, Func<T, string> idOf, Action<T, SheetRow> fill, string told) where T : class, new()
    {
        var imported = new HashSet<string>();
        foreach (var (key, row) in CommonContentSettings.Parse(text))
            try
            {
                var known = records.Find(r => idOf(r) == key);
                var record = known ?? new();
                fill(record, row);
                if (known is null)
                    records.Add(record);
                imported.Add(key);
                Tell(told + key);
            }
            catch (Exception error)
            {
                Log.Error($"Failed to update offer: {key}: {error.Message}");
                Log.Error(error.StackTrace ?? "");
                return false;
            }
        records.RemoveAll(r => !imported.Contains(idOf(r)));
        return true;
    }

    /// Authoring tools keep here what they have imported. The game writes no content.
    public void SaveInEditor() { }

    /// What an import tells its designer; the game reads its own files without a word.
    protected static void Tell(string text)
    {
        if (!TableFiles.IsFilling)
            Log.Info(text);
    }
}
