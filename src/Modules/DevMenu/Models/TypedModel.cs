namespace Modules.DevMenu;

/// <summary>A value that the tester types into a text field.</summary>
public abstract class TypedModel<TValue> : PlainModel<InputView, TValue>, ITypedModel
{
    string placeholder = "";

    /// <summary>The text that is shown while the field is empty.</summary>
    public string Placeholder { get => placeholder; set => Set(ref placeholder, value); }

    public abstract string Text { get; }
    public abstract void Take(string text);
}
