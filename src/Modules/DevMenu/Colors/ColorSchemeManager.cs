using Brakkel.Engine;

namespace Modules.DevMenu;

/// The parts of the game that can be recoloured while it runs. Materials change at once; what has a <see cref="ColorSchemeListener"/> hears of it.
public class ColorSchemeManager : DataAsset
{
    static ColorSchemeManager? instance;

    List<ColorScheme> colorSchemes = [];

    /// With the id of the target whose colours have changed.
    public static event Action<ColorScheme, string>? OnColorChanged;
    public static event Action<ColorScheme>? OnPresetChanged;

    /// Null where the game brings no schemes.
    public static ColorSchemeManager? Instance
    {
        get
        {
            if (instance is null)
                StaticState.Register(static () => (instance, OnColorChanged, OnPresetChanged) = (null, null, null));
            return instance ??= Assets.Load<ColorSchemeManager>(nameof(ColorSchemeManager));
        }
    }

    public IReadOnlyList<ColorScheme> ColorSchemes => colorSchemes;

    public ColorScheme? GetScheme(string schemeId) => colorSchemes.Find(s => s.id == schemeId);

    public static void PresetChanged(ColorScheme scheme)
    {
        if (Instance is null)
            return;
        ApplyColorToMaterials(scheme, null);
        OnPresetChanged?.Invoke(scheme);
    }

    public static void ColorChanged(ColorScheme scheme, string targetId)
    {
        if (Instance is null)
            return;
        ApplyColorToMaterials(scheme, targetId);
        OnColorChanged?.Invoke(scheme, targetId);
    }

    /// Of one target, or of all.
    public static void ApplyColorToMaterials(ColorScheme scheme, string? targetId)
    {
        foreach (var target in scheme.targets)
            if (target.type == TargetTypes.MaterialSet && (targetId is null || target.id == targetId))
                for (int i = 0; i < target.materialSet.displayParams.Count; i++)
                {
                    var color = scheme.GetColor(target.ColorId(i));
                    foreach (var adapter in target.materialSet.adapters)
                        if (i < adapter.shaderParams.Count)
                            adapter.material?.SetColor(adapter.shaderParams[i], color);
                }
    }
}
