using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>Edits copies of the game's colour schemes. The original colours stay unchanged, so that each colour can be reset to them.</summary>
public class ColorSchemeView : WidgetView<ColorSchemeModel>
{
    [Bound] DropdownView schemesList = null!, presetsList = null!, targetsList = null!, propertiesList = null!;
    [Bound] ColorView colorWidget = null!;
    [Bound] Button revertButton = null!;
    bool isInitialized;
    ColorScheme? currentScheme;
    ColorSchemePreset? currentPreset;
    Target? currentTarget;
    int currentParameterIndex;
    ColorModel colorWidgetModel = null!;
    DropdownModel schemesModel = null!, presetsModel = null!, targetsModel = null!, propertiesModel = null!;
    readonly List<ColorScheme> colorSchemes = [];

    public IReadOnlyList<ColorScheme> ColorSchemes => colorSchemes;

    protected override void Open()
    {
        if (ColorSchemeManager.Instance is not { ColorSchemes: { Count: > 0 } designed })
        {
            SceneObject.IsActive = false;
            return;
        }
        colorSchemes.AddRange(designed.Select(Copy));
        colorWidgetModel = colorWidget.Bind(new ColorModel { Label = Labels.Color, Value = Color.White, IsCollapsed = false, onChange = ChangeColor });
        presetsModel = Add(presetsList, Labels.Preset, SelectPreset);
        targetsModel = Add(targetsList, Labels.Target, SelectTarget);
        propertiesModel = Add(propertiesList, Labels.Parameter, SelectParameter);
        schemesModel = Add(schemesList, Labels.ColorScheme, SelectScheme);
        schemesList.SceneObject.IsActive = colorSchemes.Count > 1;
        Fill(schemesModel, colorSchemes.Select(static s => s.displayName), 0);
        revertButton.Clicked.Add(_ => colorWidgetModel.Value = colorWidgetModel.DefaultColor);
        isInitialized = true;
    }

    static ColorScheme Copy(ColorScheme scheme) => new()
    {
        displayName = scheme.displayName,
        id = scheme.id,
        targets = scheme.targets,
        presets = scheme.presets.ConvertAll(static p => new ColorSchemePreset { displayName = p.displayName, id = p.id, colors = new(p.colors) }),
        activePreset = scheme.activePreset,
    };

    static DropdownModel Add(DropdownView view, string label, Action<int> onChoose) => view.Bind(new DropdownModel { Label = label, Value = -1, onIndexChange = onChoose });

    /// <summary>Fills a list and selects an entry. Always raises the callback, because the same index may now stand for a different entry.</summary>
    static void Fill(DropdownModel list, IEnumerable<string> names, int chosen)
    {
        list.Options = [.. names];
        list.Value = -1;
        list.Value = chosen;
    }

    void SelectScheme(int index)
    {
        currentScheme = colorSchemes[index];
        Fill(presetsModel, currentScheme.presets.Select(static p => p.displayName), currentScheme.activePreset);
        Fill(targetsModel, currentScheme.targets.Select(static t => t.displayName), 0);
    }

    void SelectPreset(int index)
    {
        currentPreset = currentScheme!.presets[index];
        currentScheme.SetActivePreset(index);
        ShowColor();
    }

    void SelectTarget(int index)
    {
        currentTarget = currentScheme!.targets[index];
        Fill(propertiesModel, currentTarget.ShaderParams, 0);
    }

    void SelectParameter(int index)
    {
        currentParameterIndex = index;
        ShowColor();
    }

    internal override void ShowValue() => ShowColor();

    void ShowColor()
    {
        if (currentScheme is null || currentPreset is null || currentTarget is null || currentParameterIndex >= currentTarget.ShaderParams.Count)
            return;
        string colorId = currentTarget.ColorId(currentParameterIndex);
        if (!currentPreset.colors.TryGetValue(colorId, out var color))
            return;
        var designed = ColorSchemeManager.Instance!.GetScheme(currentScheme.id)!.presets[currentScheme.presets.IndexOf(currentPreset)];
        colorWidgetModel.DefaultColor = designed.colors.GetValueOrDefault(colorId, color);
        colorWidgetModel.Value = color;
    }

    void ChangeColor(Color color)
    {
        if (isInitialized && currentScheme is not null && currentPreset is not null && currentTarget is not null)
            currentScheme.SetColor(currentPreset, currentTarget, currentParameterIndex, color);
    }
}
