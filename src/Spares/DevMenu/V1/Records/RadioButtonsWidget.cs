namespace Modules.DevMenu.V1;

public class RadioButtonsWidget(string label, IReadOnlyList<string> options, Action<int>? onChange, int selectedIndex = 0) : Widget(label)
{
    public IReadOnlyList<string> Options { get; } = options;
    public Action<int>? OnChange { get; } = onChange;
    public int SelectedIndex { get; } = selectedIndex;
}
