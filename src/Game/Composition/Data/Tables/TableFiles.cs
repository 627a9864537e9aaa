using Brakkel.Engine;

namespace Brakkel.Composition;

/// The tables that come with the game: `content/Tables/*.csv`.
public static class TableFiles
{
    const string Folder = "Tables/", Ending = ".csv";

    /// Stands for all of them where an import asks for its sheets. Files have no numbers.
    public static readonly IReadOnlyDictionary<string, int> All = new Dictionary<string, int>();

    public static bool IsFilling { get; private set; }

    /// Runs when a table-based asset has been loaded.
    public static void Fill(TableBasedDataAsset asset)
    {
        bool was = IsFilling;
        IsFilling = true;
        try
        {
            asset.LoadFromTable(All, 0).GetAwaiter().GetResult();
        }
        catch (Exception error)
        {
            Log.Error($"{asset.Name}: {error.Message}");
        }
        finally
        {
            IsFilling = was;
        }
    }

    /// Null where an asset names no table, and keeps its own values.
    public static string? Read(string sheetName)
    {
        if (sheetName.Length == 0)
            return null;
        if (ContentFiles.Find(Folder + sheetName, Ending) is { } file)
            return File.ReadAllText(file);
        ContentReport.Mistake(Folder + sheetName + Ending, "", "An asset names this table; there is none.");
        return null;
    }
}
