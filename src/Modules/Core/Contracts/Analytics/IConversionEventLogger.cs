namespace Modules.General.Abstraction;

public interface IConversionEventLogger
{
    void SendConversionEvent(string eventName, Dictionary<string, object> parameters);
}
