using System.Globalization;
using System.Numerics;

namespace Brakkel.Engine;

/// <summary>Creates pictures of rectangles with rounded corners, which don't need files.</summary>
static class RoundedShapes
{
    static readonly Dictionary<string, Sprite> known = [];

    /// <summary>Returns a white rectangle, which can be coloured and stretched.</summary>
    public static Sprite Plain(float radius)
    {
        float size = 2 * radius + 2;
        return Get($"round-{radius}", new(size), radius, """fill="#fff" """, "", new(radius, radius, radius, radius));
    }

    /// <summary>Returns a rectangle whose colour changes from top to bottom. It only suits elements of exactly this size.</summary>
    public static Sprite Shaded(Vector2 size, float radius, Color32 above, Color32 below) =>
        Get($"round-{radius}-{size}-{above}-{below}", size, radius, """fill="url(#g)" """,
            $"""<linearGradient id="g" x2="0" y2="1"><stop stop-color="{Hex(above)}"/><stop offset="1" stop-color="{Hex(below)}"/></linearGradient>""", null);

    static Sprite Get(string name, Vector2 size, float radius, string fill, string defs, Margins? slices)
    {
        if (known.TryGetValue(name, out var sprite))
            return sprite;
        string svg = string.Create(CultureInfo.InvariantCulture, $"""
            <svg xmlns="http://www.w3.org/2000/svg" width="{size.X}" height="{size.Y}" viewBox="0 0 {size.X} {size.Y}">{defs}<rect width="{size.X}" height="{size.Y}" rx="{radius}" {fill}/></svg>
            """);
        return known[name] = new(name, svg, size, slices);
    }

    static string Hex(Color32 color) => $"#{color.R:X2}{color.G:X2}{color.B:X2}";
}
