namespace Brakkel.UI;

/// <summary>Names the member by which a designer recognises the entries of a list.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class KeyValueAttribute(string propertyName) : Attribute
{
    public string PropertyName => propertyName;
}
