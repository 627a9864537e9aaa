namespace Modules.DevMenu;

/// A value that there may be or not: folded up, there is none. Whether it is folded lasts only as long as the program.
public class NullableWidget<T> where T : WidgetModel
{
    readonly WidgetGroupModel group;
    readonly T widget;

    public NullableWidget(string label, bool nullAtStart, T widget, Action? onChange = null, int tabIndex = -1)
    {
        this.widget = widget;
        group = new() { Label = label, IsCollapsed = nullAtStart, onChange = _ => onChange?.Invoke() };
        DevContent.Instance.AddWidget(group, tabIndex);
        widget.onWidgetValueChanged += onChange;
        group.AddWidget(widget);
    }

    public bool TryGetWidget(out T? widget)
    {
        widget = group.IsCollapsed ? null : this.widget;
        return !group.IsCollapsed;
    }
}
