using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>A group of widgets that can be collapsed together. The group must be in the menu before widgets are added to it.</summary>
public class WidgetGroupModel : LabelledModel<WidgetGroupView>
{
    /// <summary>Called with true when the group has been collapsed, and with false when it has been expanded.</summary>
    public Action<bool>? onChange;
    bool isCollapsed;

    public override bool ShouldBeSerialized { get; set; }

    public bool IsCollapsed
    {
        get => isCollapsed;
        set
        {
            Set(ref isCollapsed, value);
            if (View.Exists())
                onChange?.Invoke(value);
        }
    }

    /// <summary>Adds a widget to the group. Returns null if the group isn't in the menu yet.</summary>
    public T? AddWidget<T>(T model) where T : WidgetModel => View is { } view ? DevContent.Instance.AddWidget(model, view.Container) : null;
}
