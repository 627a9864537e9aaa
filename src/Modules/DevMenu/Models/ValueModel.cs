using Newtonsoft.Json;

namespace Modules.DevMenu;

/// A line with a value that the tester changes. The owner's own changes are told too, but only once the menu shows them.
public abstract class ValueModel<TView, TValue> : LabelledModel<TView> where TView : WidgetView
{
    TValue value = default!;

    [JsonProperty(Order = 4)]
    public TValue Value
    {
        get => value;
        set
        {
            if (IsSame(this.value, value))
                return;
            this.value = Fit(value);
            if (View is not { } view)
                return;
            view.ShowValue();
            if (Tell())
                onWidgetValueChanged?.Invoke();
        }
    }

    protected virtual bool IsSame(TValue a, TValue b) => EqualityComparer<TValue>.Default.Equals(a, b);
    /// What is kept of a new value.
    protected virtual TValue Fit(TValue value) => value;
    /// Calls whom the owner has named; false where the value means nothing.
    protected abstract bool Tell();
}
