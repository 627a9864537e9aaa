using Brakkel.Engine;
using Newtonsoft.Json;

namespace Modules.DevMenu;

/// <summary>A widget with a label. Changes are shown immediately, provided that the view is a `TView`.</summary>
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

    /// <summary>Sets the field of a property and updates the view. For properties other than the label and the value.</summary>
    protected void Set<T>(ref T field, T value)
    {
        field = value;
        if (View is { } view)
            view.ShowValue();
    }
}
