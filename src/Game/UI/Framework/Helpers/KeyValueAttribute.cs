namespace Brakkel.UI;

/// <summary>Names the member that identifies the entries of a list to a designer.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class KeyValueAttribute(string propertyName) : Attribute
{
    public string PropertyName => propertyName;
}
