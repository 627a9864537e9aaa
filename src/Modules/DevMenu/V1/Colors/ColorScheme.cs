using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// One thing that can be coloured, or all that are marked with the same number, and presets of its colours.
public class ColorScheme
{
    static readonly Dictionary<SchemeType, IColorAccess> accesses = new()
    {
        [SchemeType.UiImage] = new UiImageColorAccess(),
        [SchemeType.TextMesh] = new TextMeshColorAccess(),
        [SchemeType.AdvancedText] = new AdvancedTextColorAccess(),
        [SchemeType.LineRenderer] = new LineRendererColorAccess(),
    };

    string schemeName = "";
    SchemeType schemeType;
    /// Coloured directly. Only a material can stand in a file; what lies in a scene is given by code, or found by its marker.
    Material? material;
    object? target;
    /// 0 for the target alone.
    public int targetId;
    public SchemeAdapter? schemeAdapter;
    List<ColorSchemePreset> colorSchemes = [];
    public int schemeId;
    /// As it was before this scheme was first applied.
    ColorSchemePreset? originalPreset;

    public ColorScheme() { }

    public ColorScheme(string name, int id)
    {
        (schemeName, schemeId) = (name, id);
        CustomDebug.Log($"add scheme with {id}");
    }

    public string SchemeName => schemeName;
    public List<ColorSchemePreset> Presets => colorSchemes;
    public object? Target { get => target ?? material; set => target = value; }

    public SchemeType SchemeType
    {
        get => schemeType == SchemeType.None && Target is Material ? schemeType = SchemeType.Material : schemeType;
        set => schemeType = value;
    }

    public IColorAccess? ColorAccess => accesses.GetValueOrDefault(SchemeType) ?? schemeAdapter;
    public bool IsNeedDrawSchemeAdapter => SchemeType != SchemeType.None && !accesses.ContainsKey(SchemeType);
    public bool IsNeedDrawGradient => ColorAccess is { IsGradientApplicable: true };

    public void Apply(ColorSchemePreset preset)
    {
        if (ColorAccess is not { } access)
            return;
        object?[] targets = [.. Targets()];
        if (originalPreset is null && (Target ?? targets.FirstOrDefault()) is { } first)
            originalPreset = new() { Colors = access.GetColor(first), Gradient = access.GetGradient(first) ?? new() };
        foreach (object? one in targets)
        {
            access.SetColor(one, preset.Colors);
            access.SetGradient(one, preset.Gradient);
        }
    }

    IEnumerable<object?> Targets() => targetId == 0 ? [Target] : Scenery.FindComponents<ColorSchemeTargetMarker>(includeInactive: true).Where(m => m.Id == targetId).Select(static m => m.Target);

    /// Before the first colour there is nothing to go back to.
    public void RevertChanges()
    {
        if (originalPreset is not null)
            Apply(originalPreset);
    }
}
