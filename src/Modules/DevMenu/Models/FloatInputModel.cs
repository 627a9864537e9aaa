using System.Globalization;
using Brakkel.Engine;

namespace Modules.DevMenu;

public class FloatInputModel : TypedModel<float>
{
    public override string Text => Value.ToString(CultureInfo.InvariantCulture);

    public override void Take(string text)
    {
        if (TryRead(text, out float number) && !Numbers.Approximately(number, Value))
            Value = number;
    }

    /// <summary>Parses a number. Returns false for infinity and NaN too.</summary>
    internal static bool TryRead(string text, out float number) => float.TryParse(text, CultureInfo.InvariantCulture, out number) && float.IsFinite(number);
}
