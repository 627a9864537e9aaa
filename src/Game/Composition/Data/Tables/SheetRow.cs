using System.Globalization;

namespace Brakkel.Composition;

/// A row of a table, its cells by the names of their columns.
public class SheetRow
{
    static readonly string[] no = ["", "0", "-", "no", "false", "нет"];

    /// The file that it came from, if any.
    readonly string table = TableFiles.Parted;
    public string Key = "";
    public Dictionary<string, string> ParamToValue = [];

    public string GetString(string name)
    {
        Point(name);
        return ParamToValue.TryGetValue(name, out string? cell) ? cell : throw new KeyNotFoundException($"'{Key}' has no column '{name}'.");
    }

    /// This cell is read now: should it be wrong, the mistake is told with its place.
    internal void Point(string name) => TableFiles.Reading = (this, name);

    internal string Place(string name) => $"{table}: near row '{Key}', column '{name}'";

    public int GetInt(string name) => int.Parse(GetString(name), CultureInfo.InvariantCulture);

    public float GetFloat(string name) => float.Parse(GetString(name), NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture);

    /// A share, such as 0.35, as whole per cent. What is beyond them is cut off.
    public int GetPercentage(string name) => (int)(SheetDataHelper.ParseFloat(GetString(name)) * 100);

    public bool GetBool(string name)
    {
        string cell = GetString(name).Trim();
        return !no.Contains(cell) && !(float.TryParse(cell, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) && number == 0);
    }

    /// The column is there and its cell is not empty.
    public bool Has(string name) => ParamToValue.TryGetValue(name, out string? cell) && cell.Length > 0;
}
