namespace Brakkel.Tools.DevMenu;

/// Something to read.
public class WidgetTextModel : LabelledModel<WidgetTextView>
{
    public string Description
    {
        get;
        set
        {
            field = value;
            if (View is { } view)
                view.ShowValue();
        }
    } = "";
}
