using Brakkel.Analytics;
using R3;

namespace Brakkel.Events;

/// <summary>The events that are reported to the analytics services.</summary>
public sealed class AnalyticsEvent
{
    readonly Subject<CommonEventData> commonAnalyticsEvent = new();
    readonly Subject<CustomEventData> customAnalyticsEvent = new();

    public Observable<CommonEventData> CommonEvent => commonAnalyticsEvent.AsObservable();
    public void SendCommonEvent(CommonEventData commonEventData) => commonAnalyticsEvent.OnNext(commonEventData);

    public Observable<CustomEventData> CustomEvent => customAnalyticsEvent.AsObservable();
    public void SendCustomAnalyticsEvent(CustomEventData customEventData) => customAnalyticsEvent.OnNext(customEventData);
}
