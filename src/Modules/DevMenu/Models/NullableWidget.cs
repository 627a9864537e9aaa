namespace Modules.DevMenu;

/// <summary>A widget for an optional value: while its group is collapsed, there is no value. The collapsed state is not saved.</summary>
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
