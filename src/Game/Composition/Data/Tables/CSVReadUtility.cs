namespace Brakkel.Composition;

/// Reads a table's text line by line. The first empty line ends it.
public static class CSVReadUtility
{
    public static IEnumerable<string[]> Lines(string text, int rowToSkip)
    {
        var reader = new StringReader(text);
        for (int i = 0; i < rowToSkip; i++)
            reader.ReadLine();
        while (reader.ReadLine() is { Length: > 0 } line)
            yield return CSVParseUtility.ParseRowsToArray(line);
    }

    public static void ReadCsvByRows(string csvText, Action<string[]>? onReadCallback, int rowToSkip)
    {
        foreach (string[] cells in Lines(csvText, rowToSkip))
            onReadCallback?.Invoke(cells);
    }

    public static void ReadCsvByColumns(string csvText, Action<string[]>? onReadCallback, int rowToSkip)
    {
        string[][] lines = [.. Lines(csvText, rowToSkip)];
        int columns = lines.Length == 0 ? 0 : lines.Max(l => l.Length);
        for (int i = 0; i < columns; i++)
            onReadCallback?.Invoke([.. lines.Select(l => l[i])]);
    }
}
