using System.Globalization;
using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>Requires a number, or each number of a list, to lie between two limits.</summary>
public class WithinAttribute(float least, float most) : FieldRuleAttribute
{
    public override string? FindFault(object value) => FindFault(Convert.ToSingle(value, CultureInfo.InvariantCulture), least, most);

    internal static string? FindFault(float number, float least, float most) => number < least ? $"{number} is below {least}." : number > most ? $"{number} is above {most}." : null;
}
