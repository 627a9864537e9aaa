namespace Modules.General;

/// <summary>Marks an array with one element for each member of an enumeration.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumArrayAttribute(string propertyName, Type enumType) : Attribute
{
    public string PropertyName => propertyName;
    public Type EnumType => enumType;
}
