namespace Modules.General.Abstraction;

public interface ITypedUserPropertySetter
{
    void SetUserProperty(Type type, string propertyName, string propertyValue);
}
