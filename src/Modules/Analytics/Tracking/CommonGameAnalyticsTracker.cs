using Brakkel.Engine;
using Modules.Platform;

namespace Modules.Analytics;

/// What every game tells without doing anything for it: who comes back after some days, each stay before the screen, and how long was played.
public static class CommonGameAnalyticsTracker
{
    /// So long after the first start nobody counts as coming back, whatever the calendar says.
    const double FirstDayRetentionHoursOffset = 4;
    const string RetentionEventFormat = "retention_";
    const string FirstLaunchKey = "first_launch";
    static readonly long[] RetentionsDays = [1, 2, 3, 5, 7];

    /// In real time. The first session counts from the start of the program.
    static double sessionStartTimeInSeconds;

    static DateTime FirstLaunchDate
    {
        get => CustomPlayerPrefs.GetDateTime(FirstLaunchKey);
        set => CustomPlayerPrefs.SetDateTime(FirstLaunchKey, value, saveImmediately: true);
    }

    /// Days since the midnight before the first start, if such a day counts; else -1.
    public static long CurrentRetentionDay
    {
        get
        {
            var first = FirstLaunchDate;
            if (first == DateTime.MinValue || (Clock.Now - first).TotalHours < FirstDayRetentionHoursOffset)
                return -1;
            long day = (long)(Clock.Now - first.Date).TotalDays;
            return RetentionsDays.Contains(day) ? day : -1;
        }
    }

    /// Once a run, when the back-ends have started.
    public static void Initialize()
    {
        StaticState.Register(static () => sessionStartTimeInSeconds = 0);
        TrySendRetentionEvent();
        StartPlaytimeAnalytics();
        CommonEvents.SendSessionStart();
        ZqApplicationStateRegister.OnApplicationEnteredBackground += OnApplicationEnteredBackground;
    }

    static void TrySendRetentionEvent()
    {
        long day = CurrentRetentionDay;
        string name = RetentionEventName(day);
        if (day != -1 && IsRetentionEventAvailable(name))
        {
            AnalyticsManager.Instance?.SendEvent(name, null);
            SaveRetentionEvent(name);
        }
        else if (FirstLaunchDate == DateTime.MinValue)
            FirstLaunchDate = Clock.Now;
    }

    static string RetentionEventName(long day) => RetentionEventFormat + day;
    static bool IsRetentionEventAvailable(string name) => !CustomPlayerPrefs.GetBool(name);
    static void SaveRetentionEvent(string name) => CustomPlayerPrefs.SetBool(name, true);

    static void StartPlaytimeAnalytics()
    {
        var timer = new SceneObject(nameof(PlaytimeTimer)).AddComponent<PlaytimeTimer>();
        timer.OnPlaytimeShouldBeSent += CommonEvents.SendPlaytime;
        timer.OnQuit += OnApplicationQuit;
    }

    static void OnApplicationEnteredBackground(bool isEntered)
    {
        if (isEntered)
        {
            FinishSession();
            return;
        }
        sessionStartTimeInSeconds = Clock.RealTime;
        CommonEvents.SendSessionStart();
    }

    static void FinishSession() => CommonEvents.SendSessionFinish((int)(Clock.RealTime - sessionStartTimeInSeconds));

    /// In the background it has ended before.
    static void OnApplicationQuit()
    {
        if (!Application.IsInBackground)
            FinishSession();
        WorkerTask.Finish();
    }
}
