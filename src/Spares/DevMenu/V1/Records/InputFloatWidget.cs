using System.Globalization;

namespace Modules.DevMenu.V1;

/// <summary>A field for a number. Text that isn't a number doesn't call the callback.</summary>
public class InputFloatWidget(string label, float? defaultValue, Action<float>? setValue) : InputWidget(label, defaultValue?.ToString(CultureInfo.InvariantCulture) ?? "")
{
    public Action<float>? FloatSetValue { get; } = setValue;
    public float value = defaultValue ?? 0;

    protected override void DefaultChangeValue(string text)
    {
        if (!FloatInputModel.TryRead(text, out float number))
            return;
        value = number;
        FloatSetValue?.Invoke(number);
    }
}
