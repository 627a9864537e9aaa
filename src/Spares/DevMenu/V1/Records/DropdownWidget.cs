namespace Modules.DevMenu.V1;

public class DropdownWidget(string? instanceName, string label, IReadOnlyList<string> options, Action<int>? onChange, int selectedIndex = 0) : Widget(label, instanceName)
{
    public int SelectedIndex { get; } = selectedIndex;
    public IReadOnlyList<string> Options { get; } = options;
    public Action<int>? OnChange { get; } = onChange;
}
