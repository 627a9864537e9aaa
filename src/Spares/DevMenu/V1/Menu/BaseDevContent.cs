using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>
/// The widgets of the older menu, from top to bottom. Each method whose name begins with `Add` adds one, and the calls can be chained:
///
///     DevMenuManager.Initialize(new MyContent().AddSeparator("Game").AddTumblerWidget("Sound", true, isOn => ...));
/// </summary>
public class BaseDevContent : IDisposable
{
    static Action<bool>? onChangeDebugButtonVisibility;
    static Action<float>? onChangeMenuOpacity;

    readonly List<Widget> widgets = [];

    public BaseDevContent()
    {
        AddSlider(Labels.TransparencySlider, 0, 0, 1, ChangeMenuOpacity);
        DevCanvas.OnDevContentEnable += DevCanvas_OnDevContentEnable;
        DevMenuSettings.OnOutlineColorChanged += DevMenuSettings_OnOutlineColorChanged;
    }

    /// <summary>Raised when the button that opens the menu is to be shown or hidden. The button works even while it is hidden.</summary>
    public static event Action<bool>? OnChangeDebugButtonVisibility
    {
        add
        {
            StaticState.Register(Forget);
            onChangeDebugButtonVisibility += value;
        }
        remove => onChangeDebugButtonVisibility -= value;
    }

    public static event Action<float>? OnChangeMenuOpacity
    {
        add
        {
            StaticState.Register(Forget);
            onChangeMenuOpacity += value;
        }
        remove => onChangeMenuOpacity -= value;
    }

    static void Forget() => (onChangeDebugButtonVisibility, onChangeMenuOpacity) = (null, null);

    public static void ChangeDebugButtonVisibility(bool isVisible) => onChangeDebugButtonVisibility?.Invoke(isVisible);

    public IReadOnlyList<Widget> Widgets => widgets;

    protected virtual void DevMenuSettings_OnOutlineColorChanged() => widgets.ForEach(static w => w.UpdateOutlineColor());
    protected virtual void ChangeMenuOpacity(float opacity) => onChangeMenuOpacity?.Invoke(opacity);
    /// <summary>Called when the menu has been opened or closed.</summary>
    protected virtual void DevCanvas_OnDevContentEnable(bool isShown) { }

    public void Dispose()
    {
        DevCanvas.OnDevContentEnable -= DevCanvas_OnDevContentEnable;
        DevMenuSettings.OnOutlineColorChanged -= DevMenuSettings_OnOutlineColorChanged;
        GC.SuppressFinalize(this);
    }

    /// <summary>Returns the view of the widget with this name, or null if there is none or the menu has not been built yet.</summary>
    public T? GetWidget<T>(string instanceName) where T : Component =>
        widgets.Find(w => w.InstanceName == instanceName)?.instantiatedWidget is { } made && made.Exists() ? made.GetComponent<T>() : null;

    BaseDevContent Add(Widget widget)
    {
        widgets.Add(widget);
        return this;
    }

    public BaseDevContent AddButtonWidget(string label, string text, Action? onClick) => Add(new ButtonWidget(label, text, onClick));
    public BaseDevContent AddColorWidget(string label, Color currentColor, Action<Color>? onChange) => Add(new ColorWidget(label, currentColor, onChange));
    public BaseDevContent AddDropdownWidget(string label, IReadOnlyList<string> options, Action<int>? onChange, int selectedIndex = 0, string? instanceName = null) =>
        Add(new DropdownWidget(instanceName, label, options, onChange, selectedIndex));
    public BaseDevContent AddRadiobuttonsWidget(string label, IReadOnlyList<string> options, Action<int>? onChange, int selectedIndex = 0) =>
        Add(new RadioButtonsWidget(label, options, onChange, selectedIndex));
    public BaseDevContent AddColorSchemeWidget(Action<Color, int>? onChange = null) => Add(new ColorSchemeWidget(onChange));
    public BaseDevContent AddStaticCameraPresetsWidget() => Add(new StaticCameraPresetWidget());
    public BaseDevContent AddInputWidget(string label, Action<string>? setValue) => Add(new InputWidget(label, "", setValue));
    public BaseDevContent AddInputWidget(string label, string defaultValue, Action<string>? setValue) => Add(new InputWidget(label, defaultValue, setValue));
    public BaseDevContent AddInputIntWidget(string label, Action<int>? setValue) => Add(new InputIntWidget(label, null, setValue));
    public BaseDevContent AddInputIntWidget(string label, int defaultValue, Action<int>? setValue) => Add(new InputIntWidget(label, defaultValue, setValue));
    public BaseDevContent AddInputFloatWidget(string label, Action<float>? setValue) => Add(new InputFloatWidget(label, null, setValue));
    public BaseDevContent AddInputFloatWidget(string label, float defaultValue, Action<float>? setValue) => Add(new InputFloatWidget(label, defaultValue, setValue));
    public BaseDevContent AddSwitchWidget(string label, IReadOnlyList<string> items, int currentIndex, Action<string>? onChange) => Add(new SwitchWidget(label, items, currentIndex, onChange));
    public BaseDevContent AddSwitchWidget(string label, IReadOnlyList<string> items, int currentIndex, Action<int>? onChange) => Add(new SwitchWidget(label, items, currentIndex, onChange));
    public BaseDevContent AddSwitchWidget(string label, IReadOnlyList<string> items, int currentIndex, Action<int, string>? onChange) => Add(new SwitchWidget(label, items, currentIndex, onChange));
    public BaseDevContent AddTumblerWidget(string label, bool isOn, Action<bool>? onChange) => Add(new TumblerWidget(label, isOn, onChange));
    public BaseDevContent AddSeparator(string label) => Add(new SeparatorWidget(label));
    public BaseDevContent AddSlider(string label, float value, float minValue, float maxValue, Action<float>? onChange) => Add(new SliderWidget(label, value, minValue, maxValue, onChange));
}
