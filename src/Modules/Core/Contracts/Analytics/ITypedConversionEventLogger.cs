namespace Modules.General.Abstraction;

public interface ITypedConversionEventLogger
{
    void SendConversionEvent(Type type, string eventName, Dictionary<string, object> parameters);
}
