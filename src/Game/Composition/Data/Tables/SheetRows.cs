namespace Brakkel.Composition;

public static class SheetRows
{
    /// Reads them one by one. Those that cannot be read are named and left out; false when there are any.
    public static bool ReadEach(this IEnumerable<SheetRow> rows, Action<SheetRow> read)
    {
        bool areRead = true;
        foreach (var row in rows)
            areRead &= row.TryRead(read);
        return areRead;
    }
}
