namespace Brakkel.Tools.DevMenu;

public class ButtonModel : LabelledModel<ButtonView>
{
    public Action? onClick;

    /// The word on the button, beside the label.
    public string Button
    {
        get;
        set
        {
            field = value;
            if (View is { } view)
                view.ShowValue();
        }
    } = "";

    public bool Interactable
    {
        get;
        set
        {
            field = value;
            if (View is { } view)
                view.ShowValue();
        }
    } = true;
}
