namespace Modules.General.Abstraction;

public interface IMultipleTypedEventLogger
{
    void SendEvent(List<Type>? types, string eventName, Dictionary<string, string>? parameters);
}
