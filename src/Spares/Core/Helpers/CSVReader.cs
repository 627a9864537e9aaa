namespace Modules.General.HelperClasses;

/// <summary>
/// Reads a simple CSV dialect: a comma directly after a quote doesn't end the field, the three characters "," stand for a single comma,
/// and quotes around a field are kept.
/// </summary>
public static class CSVReader
{
    const string Comment = "[@comment]";

    /// <summary>Leaves out rows that contain the comment mark.</summary>
    public static string[] SplitCsvGridByRows(string csvText) =>
        [.. csvText.Split('\n').Where(static row => !row.Contains(Comment, StringComparison.Ordinal))];

    /// <summary>A comma at the very end becomes part of the last field.</summary>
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

    /// <summary>Returns the fields by column and row, with one additional empty column and row at the end.</summary>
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

    /// <summary>Converts JSON so that <see cref="SplitCsvLine"/> reads it as one field.</summary>
    public static string GetJsonStringWithCsvFormat(string json) => json.Replace("\"", "\"\"").Replace(",", "\",\"");

    public static void SaveCSV(IEnumerable<KeyValuePair<string, string>> keysData, string path) =>
        File.WriteAllLines(path, keysData.Select(static entry => $"{entry.Key},{entry.Value}"));
}
