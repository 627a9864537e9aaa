namespace Modules.General.Abstraction;

public interface IMultipleTypedUserPropertySetter
{
    void SetUserProperty(List<Type>? types, string propertyName, string propertyValue);
}
