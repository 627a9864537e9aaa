using Brakkel.Engine;

namespace Brakkel.Composition;

/// This text names something else in the content: [Names(Named.Chest)] string bonusChestId. An empty one names nothing.
/// What follows from an id is named by its pattern: [Names(Named.Text, "{0}_title")] string id.
public sealed class NamesAttribute(Named what, string pattern = "{0}") : FieldRuleAttribute
{
    public override bool IsLate => true;
    public override string? FindFault(object value) => $"{value}" is { Length: > 0 } id ? Known.FindFault(what, string.Format(pattern, id)) : null;
}
