using System.Numerics;

namespace Brakkel.Engine;

/// <summary>Translates colour names into colours. A figure, variant, theme or effect can redefine a name with a value or with another name.</summary>
public sealed class Palette
{
    readonly IReadOnlyDictionary<string, string> colors;
    readonly Palette? outer;

    Palette(IReadOnlyDictionary<string, string> colors, Palette? outer) => (this.colors, this.outer) = (colors, outer);

    /// <summary>The palette that all content shares, from `content/Palette.json`.</summary>
    public static Palette Common => common.Value;
    static readonly Lazy<Palette> common = new(() => new(ContentFiles.Read<Dictionary<string, string>>("Palette"), null));

    public Palette With(IReadOnlyDictionary<string, string>? slots) => slots is null ? this : new(slots, this);

    /// <summary>Returns the colour for a name or for "#RRGGBB", or null when there is no colour with this name.</summary>
    public Vector3? Find(string name)
    {
        if (name.StartsWith('#'))
            return Color32.TryParse(name, out var color) ? ((Color)color).Rgb : null;
        if (!colors.TryGetValue(name, out var value))
            return outer?.Find(name);
        return value == name ? outer?.Find(name) : (outer ?? this).Find(value);
    }
}
