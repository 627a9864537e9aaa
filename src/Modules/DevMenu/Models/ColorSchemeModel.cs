using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Modules.DevMenu;

/// <summary>Lets the tester recolour parts of the game. The settings file stores the colours by the ids of schemes, presets and colours.</summary>
public class ColorSchemeModel : WidgetModel
{
    public ColorSchemeModel() => id = "color_scheme_model";

    [JsonProperty] public IReadOnlyList<ColorScheme>? ColorSchemes => (widgetInstance as ColorSchemeView)?.ColorSchemes;

    /// <summary>Restores the stored colours. Skips schemes, presets and colours that no longer exist.</summary>
    internal void Read(JToken? stored, JsonSerializer serializer)
    {
        if (ColorSchemes is not { } own)
            return;
        foreach (var scheme in (stored as JArray ?? throw new JsonException("There are no colour schemes.")).Select(s => s.ToObject<ColorScheme>(serializer)!))
            if (own.FirstOrDefault(s => s.id == scheme.id) is { } known)
                foreach (var preset in scheme.presets)
                    if (known.presets.Find(p => p.id == preset.id) is { } colored)
                        foreach (var (colorId, color) in preset.colors)
                            if (colored.colors.ContainsKey(colorId))
                                known.SetColor(colored, colorId, color);
        widgetInstance!.ShowValue();
    }
}
