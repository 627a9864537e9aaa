using System.Globalization;
using Brakkel.Composition;
using Brakkel.Modes;

namespace Brakkel.Analytics;

/// <summary>Reports the progress of new players in the tutorial to analytics.</summary>
public static class TutorialEventsHelper
{
    public static void SendAnalytics(TutorialStepInfo stepInfo) => Send(new(CustomEventName.TutorialStepCompleted, new()
    {
        [CustomEventParamsName.TutorialStepName] = stepInfo.analyticsId,
        [CustomEventParamsName.TutorialStepNumber] = stepInfo.Index.ToString(CultureInfo.InvariantCulture),
    }));

    public static void SendTutorialStartAnalytics() => Send(new(CustomEventName.TutorialStarted, []));
    public static void SendTutorialBPFirstRewardAnalytics() => Send(new(CustomEventName.BattlePassFirstRewardClaimed, []));

    /// <summary>Does nothing, because the end of each step is reported anyway.</summary>
    public static void SendTutorialFinishedAnalytics() { }

    static void Send(CustomEventData data) => ServicesHub.Instance.EventsService.AnalyticsEvent.SendCustomAnalyticsEvent(data);
}
