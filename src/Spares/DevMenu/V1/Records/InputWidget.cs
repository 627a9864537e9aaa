namespace Modules.DevMenu.V1;

/// <summary>A text field. If it has no callback, <see cref="DefaultChangeValue"/> receives the text.</summary>
public class InputWidget : Widget
{
    public InputWidget(string label, string defaultValue = "", Action<string>? setValue = null) : base(label) => (this.defaultValue, SetValue) = (defaultValue, setValue ?? DefaultChangeValue);

    /// <summary>Called with the text that has been entered.</summary>
    public Action<string> SetValue { get; }
    /// <summary>The text that is shown while the field is empty.</summary>
    public readonly string defaultValue;

    protected virtual void DefaultChangeValue(string text) { }
}
