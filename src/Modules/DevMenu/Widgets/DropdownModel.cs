namespace Brakkel.Tools.DevMenu;

/// One of several, by its place. A place that there is not is shown as nothing, and not told.
public class DropdownModel : ValueModel<DropdownView, int>
{
    public Action<int>? onIndexChange;
    public Action<string>? onValueChange;
    public Action<int, string>? onChange;

    public string[] Options
    {
        get;
        set
        {
            field = value;
            if (View is { } view)
                view.SetOptions(value);
        }
    } = [];

    protected override void Tell()
    {
        if (Value < 0 || Value >= Options.Length)
            return;
        onIndexChange?.Invoke(Value);
        onValueChange?.Invoke(Options[Value]);
        onChange?.Invoke(Value, Options[Value]);
    }
}
