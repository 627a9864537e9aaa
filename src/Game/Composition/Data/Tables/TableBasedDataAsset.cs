using Brakkel.Engine;
using Google.ApiPlugin.Sheets;

namespace Brakkel.Composition;

/// An asset whose balance stands in tables. What the game's own table files say wins over the asset's file.
public abstract class TableBasedDataAsset : DataAsset, ITableBasedDataAsset
{
    public abstract Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset);

    public static CommonContentSettings GetCommonContentSettings() => CommonContentSettings.Instance;

    protected override void WhenLoaded() => TableFiles.Fill(this);

    /// Reads one of several tables. False where it is missing, or parts of it had to be left out.
    protected static async Task<bool> ImportSheetData(string sheetName, Func<string, bool> parse, IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && parse(text);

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

    /// Updates the known records of a list, adds the new ones, and drops what no row has, or only one that cannot be read; then the answer is false.
    protected static bool UpdateRecords<T>(IEnumerable<SheetRow> rows, List<T> records, Func<T, string> idOf, Action<T, SheetRow> fill, string told) where T : class, new()
    {
        var imported = new HashSet<string>();
        bool areRead = rows.ReadEach(row =>
        {
            var known = records.Find(r => idOf(r) == row.Key);
            var record = known ?? new();
            fill(record, row);
            if (known is null)
                records.Add(record);
            imported.Add(row.Key);
            Tell(told + row.Key);
        });
        records.RemoveAll(r => !imported.Contains(idOf(r)));
        return areRead;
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
