namespace Modules.General.HelperClasses;

/// A plain dialect of comma-separated values: a comma between two quotes belongs to the field, quotes around a field stay.
public static class CSVReader
{
    const string Comment = "[@comment]";

    /// Rows with a comment mark are left out.
    public static string[] SplitCsvGridByRows(string csvText) =>
        [.. csvText.Split('\n').Where(static row => !row.Contains(Comment, StringComparison.Ordinal))];

    /// A comma at the very end belongs to the last field.
    public static string[] SplitCsvLine(string line)
    {
        line = line.Replace("\"\"", "\"");
        var fields = new List<string>();
        int start = 0;
        for (int i = 0; i < line.Length; i++)
            if (i == line.Length - 1)
                Add(i + 1);
            else if (line[i] == ',' && (i == 0 || line[i - 1] != '"'))
                Add(i);
        return [.. fields];

        void Add(int end)
        {
            fields.Add(line[start..end].Replace("\",\"", ","));
            start = end + 1;
        }
    }

    /// By column and row, with one empty column and row at the end.
    public static string?[,] SplitCsvGrid(string csvText)
    {
        string[][] rows = [.. SplitCsvGridByRows(csvText).Select(SplitCsvLine)];
        var grid = new string?[rows.Select(static row => row.Length).DefaultIfEmpty().Max() + 1, rows.Length + 1];
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
                grid[x, y] = rows[y][x];
        return grid;
    }

    public static void DebugOutputGrid(string?[,] grid)
    {
        for (int y = 0; y < grid.GetLength(1) - 1; y++)
            if (!string.IsNullOrEmpty(grid[0, y]))
                CustomDebug.Log(string.Concat(Enumerable.Range(0, grid.GetLength(0) - 1).Select(x => grid[x, y] + ", ")));
    }

    /// Makes JSON pass through <see cref="SplitCsvLine"/> as one field.
    public static string GetJsonStringWithCsvFormat(string json) => json.Replace("\"", "\"\"").Replace(",", "\",\"");

    public static void SaveCSV(IEnumerable<KeyValuePair<string, string>> keysData, string path) =>
        File.WriteAllLines(path, keysData.Select(static entry => $"{entry.Key},{entry.Value}"));
}
