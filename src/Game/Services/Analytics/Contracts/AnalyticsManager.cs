using Brakkel.Core;
using Modules.General.Abstraction;

namespace Brakkel.Analytics;

/// Stands in until there are back-ends: what it is sent is written to the modules' log and forgotten.
[InitQueueService(-999, typeof(IAnalyticsManager))]
public class AnalyticsManager : IAnalyticsManager
{
    /// Null until the start-up queue has made one.
    public static IAnalyticsManager? Instance => Core.Services.AnalyticsManager;

    public void SendEvent(string eventName, Dictionary<string, string>? parameters) => Tell(eventName, parameters);
    public void SendEvent(Type type, string eventName, Dictionary<string, string>? parameters) => Tell(eventName, parameters);
    public void SendEvent(List<Type>? types, string eventName, Dictionary<string, string>? parameters) => Tell(eventName, parameters);
    public void SendConversionEvent(string eventName, Dictionary<string, object> parameters) => Tell(eventName, parameters);
    public void SendConversionEvent(Type type, string eventName, Dictionary<string, object> parameters) => Tell(eventName, parameters);
    public void SendImpressionEvent(string eventName, string impressionJsonData, string adIdentifier, float revenue, string sessionId) { }
    public void SendImpressionEvent(Type type, string eventName, string impressionJsonData, string adIdentifier, float revenue, string sessionId) { }
    public void SetUserProperty(string propertyName, string propertyValue) { }
    public void SetUserProperty(Type type, string propertyName, string propertyValue) { }
    public void SetUserProperty(List<Type>? types, string propertyName, string propertyValue) { }

    static void Tell<T>(string eventName, Dictionary<string, T>? parameters)
    {
        if (CustomDebug.Enable)
            CustomDebug.Log($"Analytics: {eventName} {string.Join(' ', parameters ?? [])}");
    }
}
