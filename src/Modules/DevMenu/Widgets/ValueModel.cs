namespace Brakkel.Tools.DevMenu;

/// A line with a value that the tester changes. The owner's own changes are told too, but only once the menu shows them.
public abstract class ValueModel<TView, TValue> : LabelledModel<TView> where TView : WidgetView
{
    TValue value = default!;

    public TValue Value
    {
        get => value;
        set
        {
            if (EqualityComparer<TValue>.Default.Equals(this.value, value))
                return;
            this.value = value;
            if (View is not { } view)
                return;
            view.ShowValue();
            Tell();
        }
    }

    /// Calls whom the owner has named.
    protected abstract void Tell();
}
