namespace Modules.DevMenu.V1;

/// <summary>Builds the older menu. There is only one menu; if it is initialised again, the new widgets appear below the existing ones.</summary>
public static class DevMenuManager
{
    public static void Initialize(BaseDevContent content)
    {
        var menu = DevCanvas.Instance.Menu;
        foreach (var widget in content.Widgets)
            switch (widget)
            {
                case ButtonWidget button: menu.AddButton(button); break;
                case ColorWidget color: menu.AddColor(color); break;
                case InputWidget input: menu.AddInputField(input); break;
                case SwitchWidget choice: menu.AddSwitcher(choice); break;
                case TumblerWidget tumbler: menu.AddTumbler(tumbler); break;
                case SeparatorWidget separator: menu.AddSeparator(separator); break;
                case SliderWidget slider: menu.AddSlider(slider); break;
                case StaticCameraPresetWidget camera: menu.AddCameraPreset(camera); break;
                case ColorSchemeWidget schemes: menu.AddColorScheme(schemes); break;
                case DropdownWidget dropdown: menu.AddDropdown(dropdown); break;
                case RadioButtonsWidget radio: menu.AddRadioButtons(radio); break;
                default: throw new NotImplementedException($"The menu cannot show a {widget.GetType().Name}.");
            }
    }

    public static void HideDevMenu() => DevCanvas.Instance.ChangeDevMenuVisibility(false);
}
