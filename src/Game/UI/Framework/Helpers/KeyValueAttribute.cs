namespace Brakkel.UI;

/// Names the member that a designer sees as the key of an entry.
[AttributeUsage(AttributeTargets.Field)]
public sealed class KeyValueAttribute(string propertyName) : Attribute
{
    public string PropertyName => propertyName;
}
