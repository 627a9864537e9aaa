using Brakkel.Engine;

namespace Modules.DevMenu;

/// Holds other widgets, which can be folded away together. It must be in the menu before anything is put into it.
public class WidgetGroupModel : LabelledModel<WidgetGroupView>
{
    /// With whether it has just been folded up.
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

    /// Null while the group is not in the menu.
    public T? AddWidget<T>(T model) where T : WidgetModel => View is { } view ? DevContent.Instance.AddWidget(model, view.Container) : null;
}
