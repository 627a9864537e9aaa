using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>Edits the colour schemes of the <see cref="ColorSchemeStorage"/>. Hides itself if there are none.</summary>
public class UIColorSchemesWidget : UIWidget
{
    const int GradientWidth = 256, GradientHeight = 8;

    [Bound] Dropdown schemesList = null!, presetsList = null!, propertiesList = null!;
    [Bound] UIColorWidget colorWidget = null!;
    [Bound] Button revertButton = null!;
    [Bound] Image gradientImage = null!;
    ColorScheme? currentScheme;
    ColorSchemePreset? currentPreset;
    int currentAdapterProperty = -1;
    Action<Color, int>? onColorChangedCallback;

    public void Init(Action<Color, int>? onColorChanged)
    {
        var schemes = ColorSchemeStorage.Instance.Schemes;
        if (schemes.Count == 0)
        {
            SceneObject.IsActive = false;
            return;
        }
        onColorChangedCallback = onColorChanged;
        colorWidget.Init("", Color.White, OnColorChanged);
        gradientImage.KeepsShape = false;
        schemesList.SetOptions(schemes.Select(static s => Brakkel.Engine.Label.Plain(s.SchemeName)));
        schemesList.Changed.Add(OnChangeColorScheme);
        presetsList.Changed.Add(OnChangePreset);
        propertiesList.Changed.Add(OnAdapterPropertyChanged);
        revertButton.Clicked.Add(_ => OnRevertPreset());
    }

    /// <summary>Selects the first scheme, which also fills the other lists.</summary>
    protected override void WhenStarted() => schemesList.Value = 0;

    void OnChangeColorScheme(int index)
    {
        if (index < 0)
            return;
        currentScheme = ColorSchemeStorage.Instance.Schemes[index];
        SetupSchemeControls(currentScheme);
        if (currentPreset is null)
            return;
        currentScheme.Apply(currentPreset);
        if (currentScheme.IsNeedDrawGradient)
            gradientImage.Texture = ShaderUtils.GenerateTextureFromGradient(currentPreset.Gradient, GradientWidth, GradientHeight);
    }

    void SetupSchemeControls(ColorScheme scheme)
    {
        currentPreset = scheme.Presets.FirstOrDefault();
        currentAdapterProperty = -1;
        presetsList.SetOptions(scheme.Presets.Select(static p => Brakkel.Engine.Label.Plain(p.PresetAlias)));
        presetsList.SetSilently(0);
        presetsList.SceneObject.IsActive = scheme.Presets.Count > 1;
        gradientImage.SceneObject.IsActive = scheme.IsNeedDrawGradient;
        ListProperties(scheme);
    }

    void ListProperties(ColorScheme scheme)
    {
        bool hasColors = scheme.ColorAccess is not null && currentPreset is { Colors.Length: > 0 };
        propertiesList.SceneObject.IsActive = hasColors;
        if (!hasColors)
            return;
        propertiesList.SetOptions(currentPreset!.Colors.Select((_, i) => Brakkel.Engine.Label.Plain(scheme.ColorAccess!.GetColorFieldNameByIndex(i))));
        propertiesList.SetSilently(0);
        OnAdapterPropertyChanged(0);
    }

    void OnChangePreset(int index)
    {
        if (currentScheme is null || index < 0)
            return;
        currentPreset = currentScheme.Presets[index];
        ListProperties(currentScheme);
        currentScheme.Apply(currentPreset);
    }

    void OnAdapterPropertyChanged(int index)
    {
        currentAdapterProperty = index;
        if (currentPreset is null || index < 0 || index >= currentPreset.Colors.Length)
            return;
        colorWidget.Label = currentScheme!.ColorAccess!.GetColorFieldNameByIndex(index);
        colorWidget.CurrentColor = currentPreset.Colors[index];
    }

    void OnColorChanged(Color color)
    {
        if (currentScheme is null)
            return;
        onColorChangedCallback?.Invoke(color, currentScheme.schemeId);
        if (currentPreset is null || currentAdapterProperty < 0 || currentAdapterProperty >= currentPreset.Colors.Length)
            return;
        currentPreset.Colors[currentAdapterProperty] = color;
        currentScheme.Apply(currentPreset);
    }

    void OnRevertPreset() => currentScheme?.RevertChanges();
}
