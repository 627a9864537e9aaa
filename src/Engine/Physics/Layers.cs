namespace Brakkel.Engine;

/// <summary>The names of the layers, and which layers touch each other. Both are defined in `content/Layers.json`.</summary>
public static class Layers
{
    public const int All = -1;

    static string[]? names;
    static readonly int[] touching = new int[32];

    sealed record Table(string[] Names, Dictionary<string, string[]> Touch);

    /// <summary>Returns the number of a layer, or -1 when there is no layer with this name.</summary>
    public static int Number(string name) => Array.IndexOf(Names, name);

    /// <summary>Returns the name of a layer, or an empty string when the number has no name.</summary>
    public static string Name(int number) => (uint)number < (uint)Names.Length ? Names[number] : "";

    /// <summary>Returns a mask of the layers with these names. Unknown names are ignored.</summary>
    public static int Mask(params ReadOnlySpan<string> of)
    {
        int mask = 0;
        foreach (string name in of)
            if (Number(name) is >= 0 and var number)
                mask |= 1 << number;
        return mask;
    }

    public static int Mask(int number) => number < 0 ? 0 : 1 << number;

    public static bool Touch(int a, int b)
    {
        _ = Names;
        return (touching[a & 31] & 1 << b) != 0;
    }

    static string[] Names => names ?? Load();

    static string[] Load()
    {
        var table = ContentFiles.Read<Table>("Layers");
        Array.Clear(touching);
        foreach (var (name, others) in table.Touch)
            foreach (string other in others)
            {
                int a = Array.IndexOf(table.Names, name), b = Array.IndexOf(table.Names, other);
                if (a < 0 || b < 0)
                {
                    ContentReport.Mistake("Layers.json", $"touch.{name}", $"there is no layer '{(a < 0 ? name : other)}'");
                    continue;
                }
                touching[a] |= 1 << b;
                touching[b] |= 1 << a;
            }
        StaticState.Register(static () => names = null);
        return names = table.Names;
    }
}
