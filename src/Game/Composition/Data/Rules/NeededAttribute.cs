using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>Requires a text not to be empty.</summary>
public sealed class NeededAttribute : FieldRuleAttribute
{
    public override string? FindFault(object value) => value is "" ? "It is empty." : null;
}
