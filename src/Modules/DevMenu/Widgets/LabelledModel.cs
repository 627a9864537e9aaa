using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// What is changed here is seen at once, if the view is one of the model's own kind.
public abstract class LabelledModel<TView> : WidgetModel where TView : WidgetView
{
    protected TView? View => widgetInstance.Exists() ? widgetInstance as TView : null;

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
}
