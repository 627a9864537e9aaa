namespace Modules.DevMenu.V1;

public class TumblerWidget(string label, bool isOn, Action<bool>? onChange) : Widget(label)
{
    public bool IsOn { get; } = isOn;
    public Action<bool>? OnChange { get; } = onChange;
}
