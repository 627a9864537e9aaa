using System.Globalization;

namespace Modules.DevMenu.V1;

/// <summary>A field for a whole number. Other text doesn't call the callback.</summary>
public class InputIntWidget(string label, int? defaultValue, Action<int>? setValue) : InputWidget(label, defaultValue?.ToString(CultureInfo.InvariantCulture) ?? "")
{
    public Action<int>? IntSetValue { get; } = setValue;
    public int value = defaultValue ?? 0;

    protected override void DefaultChangeValue(string text)
    {
        if (!int.TryParse(text, CultureInfo.InvariantCulture, out int number))
            return;
        value = number;
        IntSetValue?.Invoke(number);
    }
}
