namespace Modules.General;

/// Set through the property of that name.
[AttributeUsage(AttributeTargets.Field)]
public class PropertyValueAttribute(string propertySetter) : Attribute
{
    public string PropertyName => propertySetter;
}
