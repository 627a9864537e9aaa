using System.Globalization;

namespace Modules.DevMenu;

public class IntInputModel : TypedModel<int>
{
    public override string Text => Value.ToString(CultureInfo.InvariantCulture);

    public override void Take(string text)
    {
        if (int.TryParse(text, CultureInfo.InvariantCulture, out int number))
            Value = number;
    }
}
