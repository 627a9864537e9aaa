namespace Modules.DevMenu;

/// <summary>A widget with a single callback, which receives the new value.</summary>
public abstract class PlainModel<TView, TValue> : ValueModel<TView, TValue> where TView : WidgetView
{
    public Action<TValue>? onChange;

    protected override bool Tell()
    {
        onChange?.Invoke(Value);
        return true;
    }
}
