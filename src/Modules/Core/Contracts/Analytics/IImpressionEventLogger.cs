namespace Modules.General.Abstraction;

/// <summary>Reports the revenue of a single advert impression.</summary>
public interface IImpressionEventLogger
{
    void SendImpressionEvent(string eventName, string impressionJsonData, string adIdentifier, float revenue, string sessionId);
}
