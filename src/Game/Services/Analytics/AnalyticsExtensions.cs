using Brakkel.Events;

namespace Brakkel.Analytics;

public static class AnalyticsExtensions
{
    /// To the back-ends that hear of everything.
    public static void Tell(this IEventsService events, string eventName, Dictionary<string, string> parameters) =>
        events.AnalyticsEvent.SendCustomAnalyticsEvent(new(eventName, parameters));
}
