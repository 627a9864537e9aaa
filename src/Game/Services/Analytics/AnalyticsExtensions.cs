using Brakkel.Events;

namespace Brakkel.Analytics;

public static class AnalyticsExtensions
{
    /// <summary>Sends an event to the analytics services that receive all events.</summary>
    public static void Tell(this IEventsService events, string eventName, Dictionary<string, string> parameters) =>
        events.AnalyticsEvent.SendCustomAnalyticsEvent(new(eventName, parameters));
}
