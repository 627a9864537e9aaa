namespace Modules.General.Abstraction;

/// <summary>Sends events only to the analytics service of the given class.</summary>
public interface ITypedEventLogger
{
    void SendEvent(Type type, string eventName, Dictionary<string, string>? parameters);
}
