namespace Modules.General.Abstraction;

public interface IUserPropertySetter
{
    void SetUserProperty(string propertyName, string propertyValue);
}
