namespace Brakkel.Engine;

/// <summary>Names for the sorting layers of canvases. A layer with a higher value lies above a lower one; "Default" is 0.</summary>
public static class SortingLayers
{
    const string Default = "Default";
    static readonly Dictionary<string, int> values = new() { [Default] = 0 };

    /// <summary>Adds a name for a layer, or changes the value of an existing name.</summary>
    public static void Name(string name, int value) => values[name] = value;

    /// <summary>Returns the value of a name, or that of the default layer when the name is unknown.</summary>
    public static int ValueOf(string name) => values.GetValueOrDefault(name);

    /// <summary>Returns the name of a layer, or an empty string when it has none.</summary>
    public static string NameOf(int value) => values.FirstOrDefault(v => v.Value == value).Key ?? "";

    internal static void Reset()
    {
        values.Clear();
        values[Default] = 0;
    }
}
