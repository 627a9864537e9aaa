using Brakkel.Composition;

namespace Brakkel.Battle.Characters;

/// <summary>Reads tables into records whose fields name the columns.</summary>
public static class RemoteDataParser
{
    /// <summary>Reads all rows into the target. Skips rows that can't be read or used, and returns false if there were any.</summary>
    public static bool Parse<T>(List<T> target, string text, Action<T>? use = null) where T : DataAssetBaseData<string>, new() => CommonContentSettings.Parse(text).Values.ReadEach(row =>
    {
        var record = Read<T>(row);
        use?.Invoke(record);
        target.Add(record);
    });

    public static bool ParseArrays<T>(Dictionary<string, List<T>> target, string text, string indexCollumnName) where T : new()
    {
        bool areRead = true;
        foreach (var (key, rows) in SheetDataHelper.ParseArrays(text, indexCollumnName))
        {
            var records = target[key] = [];
            areRead &= rows.ReadEach(row => records.Add(Read<T>(row)));
        }
        return areRead;
    }

    static T Read<T>(SheetRow row) where T : new()
    {
        var record = new T();
        row.Fill(record);
        return record;
    }
}
