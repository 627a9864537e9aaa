using System.Numerics;

namespace Brakkel.Engine;

/// Colour names to values. A scope (figure, variant, theme) may give a name another name or a value of its own.
public sealed class Palette
{
    readonly IReadOnlyDictionary<string, string> colors;
    readonly Palette? outer;

    Palette(IReadOnlyDictionary<string, string> colors, Palette? outer) => (this.colors, this.outer) = (colors, outer);

    /// `content/Palette.json`.
    public static Palette Common => common.Value;
    static readonly Lazy<Palette> common = new(() => new(ContentFiles.Read<Dictionary<string, string>>("Palette"), null));

    public Palette With(IReadOnlyDictionary<string, string>? slots) => slots is null ? this : new(slots, this);

    /// The colour of a name or of "#RRGGBB"; null if there is none.
    public Vector3? Find(string name)
    {
        if (name.StartsWith('#'))
            return Color.Parse(name).Rgb;
        if (!colors.TryGetValue(name, out var value))
            return outer?.Find(name);
        return value.StartsWith('#') ? Color.Parse(value).Rgb : value == name ? outer?.Find(name) : (outer ?? this).Find(value);
    }

    public Vector3 this[string name] => Find(name) ?? throw new InvalidDataException($"No colour is named '{name}'.");
}
