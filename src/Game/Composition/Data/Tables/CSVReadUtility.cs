namespace Brakkel.Composition;

/// <summary>Reads a table's text line by line.</summary>
public static class CSVReadUtility
{
    /// <summary>Returns the cells of each line with its line number, counted from 1. Stops at the first empty line.</summary>
    public static IEnumerable<(int Line, string[] Cells)> Lines(string text, int rowToSkip) => AllLines(text).Skip(rowToSkip).TakeWhile(static l => l.Cells is not [""]);

    /// <summary>Like `Lines`, but doesn't stop at empty lines. These have one empty cell.</summary>
    public static IEnumerable<(int Line, string[] Cells)> AllLines(string text)
    {
        var reader = new StringReader(text);
        for (int line = 1; reader.ReadLine() is { } cells; line++)
            yield return (line, CSVParseUtility.ParseRowsToArray(cells));
    }

    public static void ReadCsvByRows(string csvText, Action<string[]>? onReadCallback, int rowToSkip)
    {
        foreach (var (_, cells) in Lines(csvText, rowToSkip))
            onReadCallback?.Invoke(cells);
    }

    public static void ReadCsvByColumns(string csvText, Action<string[]>? onReadCallback, int rowToSkip)
    {
        string[][] lines = [.. Lines(csvText, rowToSkip).Select(static l => l.Cells)];
        int columns = lines.Length == 0 ? 0 : lines.Max(l => l.Length);
        for (int i = 0; i < columns; i++)
            onReadCallback?.Invoke([.. lines.Select(l => l[i])]);
    }
}
