using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>
/// Lets code that was written for the older menu fill the new one. Its methods have the same names, and almost all take a tab index as well.
/// </summary>
public class V1Bridge
{
    readonly DevContent devContent = DevContent.Instance;

    public ButtonModel? AddButtonWidget(string label, string text, Action? onClick, int tabIndex = -1) =>
        devContent.AddWidget(new ButtonModel { Label = label, Button = text, onClick = onClick }, tabIndex);

    public ColorModel? AddColorWidget(string label, Color currentColor, Action<Color>? onChange, int tabIndex = -1) =>
        devContent.AddWidget(new ColorModel { Label = label, Value = currentColor, onChange = onChange }, tabIndex);

    public DropdownModel? AddDropdownWidget(string label, string[] options, Action<int>? onChange, int selectedIndex = 0, int tabIndex = -1) =>
        devContent.AddWidget(new DropdownModel { Label = label, Options = options, Value = selectedIndex, onIndexChange = onChange }, tabIndex);

    public DropdownModel? AddRadiobuttonsWidget(string label, string[] options, Action<int>? onChange, int selectedIndex = 0, int tabIndex = -1) =>
        AddDropdownWidget(label, options, onChange, selectedIndex, tabIndex);

    public ColorSchemeModel? AddColorSchemeWidget(int tabIndex = -1) => devContent.AddWidget(new ColorSchemeModel(), tabIndex);

    /// <summary>Does nothing. To control cameras in the new menu, add a <see cref="CameraUtilitiesModel"/> instead.</summary>
    public void AddStaticCameraPresetsWidget() { }

    public InputModel? AddInputWidget(string label, Action<string>? onChange, int tabIndex = -1) =>
        devContent.AddWidget(new InputModel { Label = label, onChange = onChange }, tabIndex);

    public IntInputModel? AddInputIntWidget(string label, Action<int>? onChange, int tabIndex = -1) =>
        devContent.AddWidget(new IntInputModel { Label = label, onChange = onChange }, tabIndex);

    public FloatInputModel? AddInputFloatWidget(string label, Action<float>? onChange, int tabIndex = -1) =>
        devContent.AddWidget(new FloatInputModel { Label = label, onChange = onChange }, tabIndex);

    public DropdownModel? AddSwitchWidget(string label, string[] items, int currentIndex, Action<string>? onChange, int tabIndex = -1) =>
        AddSwitchWidget(label, items, currentIndex, (_, text) => onChange?.Invoke(text), tabIndex);

    public DropdownModel? AddSwitchWidget(string label, string[] items, int currentIndex, Action<int>? onChange, int tabIndex = -1) =>
        AddDropdownWidget(label, items, onChange, currentIndex, tabIndex);

    public DropdownModel? AddSwitchWidget(string label, string[] items, int currentIndex, Action<int, string>? onChange, int tabIndex = -1) =>
        devContent.AddWidget(new DropdownModel { Label = label, Options = items, Value = currentIndex, onChange = onChange }, tabIndex);

    public TumblerModel? AddTumblerWidget(string label, bool isOn, Action<bool>? onChange, int tabIndex = -1) =>
        devContent.AddWidget(new TumblerModel { Label = label, Value = isOn, onChange = onChange }, tabIndex);

    public SeparatorModel? AddSeparator(string label, int tabIndex = -1) => devContent.AddWidget(new SeparatorModel { Label = label }, tabIndex);

    public SliderModel? AddSlider(string label, float value, float minValue, float maxValue, Action<float>? onChange, int tabIndex = -1) =>
        devContent.AddWidget(new SliderModel { Label = label, Value = value, Max = maxValue, Min = minValue, onChange = onChange }, tabIndex);
}
