using Brakkel.Engine;
using Newtonsoft.Json;

namespace Modules.DevMenu;

/// What is changed here is seen at once, if the view is one of the model's own kind.
public abstract class LabelledModel<TView> : WidgetModel where TView : WidgetView
{
    protected TView? View => widgetInstance.Exists() ? widgetInstance as TView : null;

    [JsonProperty(Order = 1)]
    public string Label
    {
        get;
        set
        {
            field = value;
            if (View is { } view)
                view.ShowLabel(value);
        }
    } = "";

    /// For properties that are neither label nor value: keeps one, and shows it.
    protected void Set<T>(ref T field, T value)
    {
        field = value;
        if (View is { } view)
            view.ShowValue();
    }
}
