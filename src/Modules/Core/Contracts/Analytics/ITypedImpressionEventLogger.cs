namespace Modules.General.Abstraction;

public interface ITypedImpressionEventLogger
{
    void SendImpressionEvent(Type type, string eventName, string impressionJsonData, string adIdentifier, float revenue, string sessionId);
}
