using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// Reads a table into records whose fields name their columns.
public static class RemoteDataParser
{
    public static bool Parse<T>(List<T> target, string text) where T : DataAssetBaseData<string>, new()
    {
        foreach (var (key, row) in CommonContentSettings.Parse(text))
        {
            var record = new T { key = key };
            try
            {
                if (!SheetDataHelper.Fill(record, row))
                    return false;
            }
            catch (Exception error)
            {
                Log.Error($"<color=red>Parse error for {key}. Check row values for validation </color>");
                Log.Exception(error);
                return false;
            }
            target.Add(record);
        }
        return true;
    }

    public static bool ParseArrays<T>(Dictionary<string, List<T>> target, string text, string indexCollumnName) where T : new()
    {
        foreach (var (key, rows) in SheetDataHelper.ParseArrays(text, indexCollumnName))
        {
            var records = new List<T>();
            foreach (var row in rows)
            {
                var record = new T();
                if (!SheetDataHelper.Fill(record, row))
                    return false;
                records.Add(record);
            }
            target[key] = records;
        }
        return true;
    }
}
