using Modules.General.Abstraction;

namespace Modules.Analytics;

/// <summary>An impression event, with the session in which the advert was shown.</summary>
public sealed class CachedImpressionEvent : CachedItem
{
    public string eventName = "", impressionJsonData = "", adIdentifier = "";
    public float revenue;
    public string sessionId = "";

    public override void Send(IAnalyticsProcessor processor)
    {
        if (type is null)
            processor.SendImpressionEvent(eventName, impressionJsonData, adIdentifier, revenue, sessionId);
        else
            processor.SendImpressionEvent(type, eventName, impressionJsonData, adIdentifier, revenue, sessionId);
    }
}
