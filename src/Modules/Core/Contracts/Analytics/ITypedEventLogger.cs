namespace Modules.General.Abstraction;

/// To the one back-end of a class.
public interface ITypedEventLogger
{
    void SendEvent(Type type, string eventName, Dictionary<string, string>? parameters);
}
