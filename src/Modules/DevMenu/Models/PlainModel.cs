namespace Modules.DevMenu;

/// Its value says everything: one callback hears it.
public abstract class PlainModel<TView, TValue> : ValueModel<TView, TValue> where TView : WidgetView
{
    public Action<TValue>? onChange;

    protected override bool Tell()
    {
        onChange?.Invoke(Value);
        return true;
    }
}
