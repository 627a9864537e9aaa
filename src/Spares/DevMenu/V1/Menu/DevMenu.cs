using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>The panel of the older menu. Creates the views of its widgets.</summary>
public class DevMenu : Component
{
    [Bound] Button buttonClose = null!;
    [Bound] Transform widgetsParent = null!;
    [Bound(Optional = true)] Image? menuOpacityImage;

    public event Action? OnClose;

    public float Opacity
    {
        set
        {
            if (menuOpacityImage.Exists())
                menuOpacityImage.Alpha = value;
        }
    }

    protected override void WhenCreated() => buttonClose.Clicked.Add(_ => OnClose?.Invoke());

    public void AddButton(ButtonWidget widget) => Add<UIButtonWidget>(widget, v => v.Init(widget.Label, widget.Text, widget.OnClick));
    public void AddColor(ColorWidget widget) => Add<UIColorWidget>(widget, v => v.Init(widget.Label, widget.CurrentColor, widget.OnChange));
    public void AddInputField(InputWidget widget) => Add<UIInputWidget>(widget, v => v.Init(widget.Label, widget.defaultValue, widget.SetValue));
    public void AddSwitcher(SwitchWidget widget) => Add<UISwitchWidget>(widget, v => v.Init(widget));
    public void AddTumbler(TumblerWidget widget) => Add<UITumblerWidget>(widget, v => v.Init(widget.Label, widget.IsOn, widget.OnChange));
    public void AddSeparator(SeparatorWidget widget) => Add<UISeparatorWidget>(widget, v => v.Init(widget.Label));
    public void AddSlider(SliderWidget widget) => Add<UISliderWidget>(widget, v => v.Init(widget.Label, widget.Value, widget.MinValue, widget.MaxValue, widget.OnChange));
    public void AddCameraPreset(StaticCameraPresetWidget widget) => Add<UICameraUtilsWidget>(widget, static v => v.Init());
    public void AddColorScheme(ColorSchemeWidget widget) => Add<UIColorSchemesWidget>(widget, v => v.Init(widget.OnChange));
    public void AddDropdown(DropdownWidget widget) => Add<UIDropdownWidget>(widget, v => v.Init(widget.Label, widget.Options, widget.OnChange, widget.SelectedIndex));
    public void AddRadioButtons(RadioButtonsWidget widget) => Add<UIRadioButtonsWidget>(widget, v => v.Init(widget.Label, widget.Options, widget.OnChange, widget.SelectedIndex));

    /// <summary>Creates the view of a widget from the template that is named after the view's class.</summary>
    void Add<T>(Widget widget, Action<T> init) where T : Component
    {
        var view = Scenery.Instantiate(Screens.Find(typeof(T).Name)!, widgetsParent).GetComponent<T>()!;
        init(view);
        widget.instantiatedWidget = view.SceneObject;
        widget.UpdateOutlineColor();
    }
}
