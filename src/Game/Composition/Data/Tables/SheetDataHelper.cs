using System.Globalization;
using System.Reflection;
using Brakkel.Engine;

namespace Brakkel.Composition;

/// Turns the cells of tables into values.
public static class SheetDataHelper
{
    /// Groups of rows by key. A new group starts where the index column falls; its key stands in any of its first cells.
    public static Dictionary<string, List<SheetRow>> ParseArrays(string text, string indexCollumnName)
    {
        string[] names = CommonContentSettings.ParseHeader(text);
        int index = Array.IndexOf(names, indexCollumnName);
        if (index < 0)
            throw new InvalidDataException($"There is no column '{indexCollumnName}'.");
        var groups = new Dictionary<string, List<SheetRow>>();
        List<SheetRow> group = [];
        string key = "";
        int previous = 0;
        foreach (string[] cells in CSVReadUtility.Lines(text, 1))
        {
            int at = int.Parse(cells[index], CultureInfo.InvariantCulture);
            if (at < previous)
            {
                groups[key] = group;
                group = [];
            }
            if (cells[0].Length > 0)
                key = cells[0];
            var row = new SheetRow();
            for (int i = 1; i < names.Length; i++)
                row.ParamToValue[names[i]] = cells[i];
            group.Add(row);
            previous = at;
        }
        groups[key] = group;
        return groups;
    }

    /// Fills the fields marked with their columns. False at the first cell that cannot be read.
    public static bool Fill(object target, SheetRow row)
    {
        foreach (var field in target.GetType().GetFields())
            if (field.GetCustomAttribute<TableValue>() is { } column)
            {
                string name = column.Collumn;
                if (!row.ParamToValue.TryGetValue(name, out string? cell))
                {
                    if (column.Alternative is not { } other || !row.ParamToValue.TryGetValue(other, out cell))
                        continue;
                    name = other;
                }
                row.Point(name);
                if (!SetFieldValue(field, target, cell, name))
                    return false;
            }
        return true;
    }

    public static bool SetFieldValue(FieldInfo field, object target, string value, string paramName)
    {
        try
        {
            var type = field.FieldType;
            field.SetValue(target,
                type == typeof(bool) ? bool.Parse(value)
                : type == typeof(float) ? ParseFloat(value)
                : type == typeof(short) || type == typeof(ushort) || type == typeof(int) || type == typeof(uint) || type == typeof(long) || type == typeof(ulong)
                    ? Convert.ChangeType(value, type, CultureInfo.InvariantCulture)
                : value);
            return true;
        }
        catch (Exception error) when (error is FormatException or OverflowException or ArgumentException)
        {
            Log.Error($"Failed to parse data for {target} and param {paramName} and value {value}. Please fix the sheet and try again");
            Log.Error(error.StackTrace ?? "");
            return false;
        }
    }

    /// 0 for an empty cell.
    public static float ParseFloat(string? text) =>
        string.IsNullOrEmpty(text) ? 0 : float.Parse(text, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture);

    public static int StringAsInt(string? value, int emptyStringValue) =>
        string.IsNullOrEmpty(value) ? emptyStringValue : int.Parse(value, CultureInfo.InvariantCulture);

    /// Only 1 is yes.
    public static bool IntStringAsBool(string? value) => StringAsInt(value, 0) == 1;

    public static int TryGetIntFieldDataByDescriptor(SheetRow row, string descriptor) =>
        int.Parse(TryGetStringFieldDataByDescriptor(row, descriptor), CultureInfo.InvariantCulture);

    public static float TryGetFloatFieldDataByDescriptor(SheetRow row, string descriptor) =>
        ParseFloat(TryGetStringFieldDataByDescriptor(row, descriptor));

    public static string TryGetStringFieldDataByDescriptor(SheetRow row, string descriptor)
    {
        if (string.IsNullOrEmpty(descriptor))
            throw new InvalidDataException($"No descriptor is set for {row.Key}.");
        return row.ParamToValue.TryGetValue(descriptor, out string? cell)
            ? cell
            : throw new InvalidDataException($"No data was found for the descriptor '{descriptor}'");
    }
}
