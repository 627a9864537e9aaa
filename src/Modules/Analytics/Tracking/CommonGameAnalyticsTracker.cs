using Brakkel.Engine;
using Modules.Platform;

namespace Modules.Analytics;

/// <summary>Reports what every game reports automatically: players who return after some days, the sessions, and the total playing time.</summary>
public static class CommonGameAnalyticsTracker
{
    /// <summary>Within this time after the first start, players don't count as returning, even if the date has changed.</summary>
    const double FirstDayRetentionHoursOffset = 4;
    const string RetentionEventFormat = "retention_";
    const string FirstLaunchKey = "first_launch";
    static readonly long[] RetentionsDays = [1, 2, 3, 5, 7];

    /// <summary>In seconds of real time. The first session begins with the start of the program.</summary>
    static double sessionStartTimeInSeconds;

    static DateTime FirstLaunchDate
    {
        get => CustomPlayerPrefs.GetDateTime(FirstLaunchKey);
        set => CustomPlayerPrefs.SetDateTime(FirstLaunchKey, value, saveImmediately: true);
    }

    /// <summary>The days since the midnight before the first start, or -1 when returning on this day isn't reported.</summary>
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

    /// <summary>Called once per run, when the analytics services have started.</summary>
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

    /// <summary>Ends the session, unless it has already ended because the game is in the background.</summary>
    static void OnApplicationQuit()
    {
        if (!Application.IsInBackground)
            FinishSession();
        WorkerTask.Finish();
    }
}
