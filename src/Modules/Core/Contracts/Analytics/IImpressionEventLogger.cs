namespace Modules.General.Abstraction;

/// What one showing of an advert has earned.
public interface IImpressionEventLogger
{
    void SendImpressionEvent(string eventName, string impressionJsonData, string adIdentifier, float revenue, string sessionId);
}
