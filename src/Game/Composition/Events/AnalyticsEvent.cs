using Brakkel.Analytics;
using R3;

namespace Brakkel.Events;

/// What the makers want to know about the play.
public sealed class AnalyticsEvent
{
    readonly Subject<CommonEventData> commonAnalyticsEvent = new();
    readonly Subject<CustomEventData> customAnalyticsEvent = new();

    public Observable<CommonEventData> CommonEvent => commonAnalyticsEvent.AsObservable();
    public void SendCommonEvent(CommonEventData commonEventData) => commonAnalyticsEvent.OnNext(commonEventData);

    public Observable<CustomEventData> CustomEvent => customAnalyticsEvent.AsObservable();
    public void SendCustomAnalyticsEvent(CustomEventData customEventData) => customAnalyticsEvent.OnNext(customEventData);
}
