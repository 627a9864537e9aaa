namespace Modules.General;

/// <summary>Marks a field that is set through the property with the given name.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class PropertyValueAttribute(string propertySetter) : Attribute
{
    public string PropertyName => propertySetter;
}
