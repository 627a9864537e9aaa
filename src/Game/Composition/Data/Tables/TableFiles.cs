using Brakkel.Engine;

namespace Brakkel.Composition;

/// The tables that come with the game: `content/Tables/*.csv`.
public static class TableFiles
{
    const string Folder = "Tables/", Ending = ".csv";

    /// Stands for all of them where an import asks for its sheets. Files have no numbers.
    public static readonly IReadOnlyDictionary<string, int> All = new Dictionary<string, int>();

    public static bool IsFilling { get; private set; }

    /// The cell that was read last. Who meets a mistake there need not know where he is.
    internal static (SheetRow Row, string Column)? Reading { private get; set; }
    /// The table whose rows are being parted.
    internal static string Parted { get; private set; } = "";
    static readonly List<(string Text, string Name)> texts = [];

    /// Runs when a table-based asset has been loaded.
    public static void Fill(TableBasedDataAsset asset)
    {
        bool was = IsFilling;
        IsFilling = true;
        var reading = Reading;
        Reading = null;
        Log.Written += Locate;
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
            Log.Written -= Locate;
            IsFilling = was;
            Reading = reading;
            if (!was)
                texts.Clear();
        }
    }

    /// Rows that come from now on are those of this text.
    internal static void Part(string text) => Parted = texts.Find(t => ReferenceEquals(t.Text, text)).Name ?? "";

    /// Adds to an error in what place of which table it was met.
    static void Locate(string text, string trace, LogLevel level)
    {
        if (level < LogLevel.Error || Reading is not var (row, column))
            return;
        Reading = null;
        ContentReport.Mistake(row.Place(column), "", text);
    }

    /// Null where an asset names no table, and keeps its own values.
    public static string? Read(string sheetName)
    {
        if (sheetName.Length == 0)
            return null;
        if (ContentFiles.Find(Folder + sheetName, Ending) is { } file)
        {
            string text = File.ReadAllText(file);
            if (IsFilling)
                texts.Add((text, Folder + sheetName + Ending));
            return text;
        }
        ContentReport.Mistake(Folder + sheetName + Ending, "", "An asset names this table; there is none.");
        return null;
    }
}
