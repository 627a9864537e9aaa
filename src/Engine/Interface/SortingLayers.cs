namespace Brakkel.Engine;

/// Names for the layers of canvases: a higher value lies above a lower one. "Default" is 0.
public static class SortingLayers
{
    const string Default = "Default";
    static readonly Dictionary<string, int> values = new() { [Default] = 0 };

    /// Gives a layer a name, or its name another value.
    public static void Name(string name, int value) => values[name] = value;

    /// That of the default layer for an unknown name.
    public static int ValueOf(string name) => values.GetValueOrDefault(name);

    /// Empty for a value without a name.
    public static string NameOf(int value) => values.FirstOrDefault(v => v.Value == value).Key ?? "";

    internal static void Reset()
    {
        values.Clear();
        values[Default] = 0;
    }
}
