namespace Brakkel.Composition;

public static class SheetRows
{
    /// <summary>Reads the rows one by one. Rows that can't be read are reported and left out; the result is false when there are any.</summary>
    public static bool ReadEach(this IEnumerable<SheetRow> rows, Action<SheetRow> read)
    {
        bool areRead = true;
        foreach (var row in rows)
            areRead &= row.TryRead(read);
        return areRead;
    }
}
