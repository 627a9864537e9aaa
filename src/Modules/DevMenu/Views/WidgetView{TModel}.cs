namespace Modules.DevMenu;

public abstract class WidgetView<TModel> : WidgetView where TModel : WidgetModel
{
    protected TModel Model { get; private set; } = null!;

    public sealed override void Init(WidgetModel model)
    {
        if (model is not TModel own)
            return;
        Model = own;
        Open();
        ShowValue();
    }

    /// <summary>Called once. Shows the parts that don't change by themselves, and subscribes to the events of the controls.</summary>
    protected abstract void Open();
}
