namespace Modules.DevMenu;

/// <summary>Shorthand methods that add the most common widgets.</summary>
public static class DevContentExtension
{
    public static SliderModel? AddFloatSlider(this DevContent devContent, string name, float min, float max, float defaultValue, Action<float> onChange, int tabIndex = -1) =>
        devContent.AddWidget(new SliderModel { Label = name, Min = min, Max = max, Value = defaultValue, onChange = onChange }, tabIndex);

    public static void AddHeading(this DevContent devContent, string name) => devContent.AddWidget(new SeparatorModel { Label = name });

    public static void AddButton(this DevContent devContent, string name, Action onClick, string word = "") =>
        devContent.AddWidget(new ButtonModel { Label = name, Button = word, onClick = onClick });

    public static void AddSwitch(this DevContent devContent, string name, bool isOn, Action<bool> onChange) =>
        devContent.AddWidget(new TumblerModel { Label = name, Value = isOn, onChange = onChange });

    /// <summary>Adds a drop-down list. Choosing an empty option doesn't call `onChoose`.</summary>
    public static DropdownModel AddChoice(this DevContent devContent, string name, IEnumerable<string> options, Action<string>? onChoose = null, int start = 0) =>
        devContent.AddWidget(new DropdownModel
        {
            Label = name,
            Options = [.. options],
            Value = start,
            onValueChange = option =>
            {
                if (option.Length > 0)
                    onChoose?.Invoke(option);
            },
        })!;

    public static WidgetTextModel AddText(this DevContent devContent, string name, string text = "") =>
        devContent.AddWidget(new WidgetTextModel { Label = name, Description = text })!;
}
