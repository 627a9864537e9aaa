namespace Modules.DevMenu.V1;

/// Whoever gives no callback hears through <see cref="DefaultChangeValue"/>.
public class InputWidget : Widget
{
    public InputWidget(string label, string defaultValue = "", Action<string>? setValue = null) : base(label) => (this.defaultValue, SetValue) = (defaultValue, setValue ?? DefaultChangeValue);

    /// With what has been written.
    public Action<string> SetValue { get; }
    /// Seen while the field is empty.
    public readonly string defaultValue;

    protected virtual void DefaultChangeValue(string text) { }
}
