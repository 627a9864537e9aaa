namespace Modules.DevMenu;

/// <summary>A choice of one option among several. The value is the index of the chosen option.</summary>
public abstract class ChoiceModel<TView> : ValueModel<TView, int> where TView : WidgetView
{
    public Action<int>? onIndexChange;
    public Action<string>? onValueChange;
    public Action<int, string>? onChange;
    string[] options = [];

    public string[] Options { get => options; set => Set(ref options, value); }

    /// <summary>The text of the chosen option, or an empty text if none is chosen.</summary>
    internal string Chosen => Value >= 0 && Value < options.Length ? options[Value] : "";

    protected override bool Tell()
    {
        if (Value < 0 || Value >= options.Length)
            return false;
        string chosen = options[Value];
        onIndexChange?.Invoke(Value);
        onValueChange?.Invoke(chosen);
        onChange?.Invoke(Value, chosen);
        return true;
    }
}
