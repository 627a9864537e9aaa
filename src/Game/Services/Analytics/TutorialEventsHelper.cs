using System.Globalization;
using Brakkel.Composition;
using Brakkel.Modes;

namespace Brakkel.Analytics;

/// Tells how far new players come.
public static class TutorialEventsHelper
{
    public static void SendAnalytics(TutorialStepInfo stepInfo) => Send(new(CustomEventName.TutorialStepCompleted, new()
    {
        [CustomEventParamsName.TutorialStepName] = stepInfo.analyticsId,
        [CustomEventParamsName.TutorialStepNumber] = stepInfo.Index.ToString(CultureInfo.InvariantCulture),
    }));

    public static void SendTutorialStartAnalytics() => Send(new(CustomEventName.TutorialStarted, []));
    public static void SendTutorialBPFirstRewardAnalytics() => Send(new(CustomEventName.BattlePassFirstRewardClaimed, []));

    /// The last step has said it already.
    public static void SendTutorialFinishedAnalytics() { }

    static void Send(CustomEventData data) => ServicesHub.Instance.EventsService.AnalyticsEvent.SendCustomAnalyticsEvent(data);
}
