namespace Modules.DevMenu.V1;

/// <summary>A choice with buttons for the previous and the next option. Its callback receives the option's text, its index, or both.</summary>
public class SwitchWidget : Widget
{
    public IReadOnlyList<string> Items { get; }
    public int CurrentIndex { get; }
    public Action<string>? OnValueChange { get; }
    public Action<int>? OnIndexChange { get; }
    public Action<int, string>? OnChange { get; }

    SwitchWidget(string label, IReadOnlyList<string> items, int currentIndex) : base(label) => (Items, CurrentIndex) = (items, currentIndex);
    public SwitchWidget(string label, IReadOnlyList<string> items, int currentIndex, Action<string>? onValueChange) : this(label, items, currentIndex) => OnValueChange = onValueChange;
    public SwitchWidget(string label, IReadOnlyList<string> items, int currentIndex, Action<int>? onIndexChange) : this(label, items, currentIndex) => OnIndexChange = onIndexChange;
    public SwitchWidget(string label, IReadOnlyList<string> items, int currentIndex, Action<int, string>? onChange) : this(label, items, currentIndex) => OnChange = onChange;
}
