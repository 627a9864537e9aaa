using Brakkel.Core;
using Brakkel.Engine;
using Modules.General.Abstraction;
using Modules.Platform;

namespace Modules.Notification;

/// Keeps the notes that the game wants to leave behind. The device gets them when the game goes to the background, and loses them when it comes back.
/// Nobody is woken at night, and between two notes lies an hour at least.
///
/// The start-up queue has one of its own, which holds no notes. The game uses <see cref="Instance"/>.
[InitQueueService(6, typeof(INotificationManager))]
public class NotificationManager : INotificationManager, IInitializableService
{
    public const string AreNotificationsEnabledKey = "are_notifications_enabled";
    const int MinNotificationHour = 10, MaxNotificationHour = 22, HoursInDay = 24;

    static NotificationManager? instance;

    readonly float minHoursBetweenNotifications = 1;
    readonly List<NotificationData> registeredNotifications = [];
    /// The hours that are taken.
    readonly List<DateTime> notificationDates = [];
    bool areNotificationsEnabled = true;
    Action? onCompleteCallback;

    public static NotificationManager Instance
    {
        get
        {
            if (instance is null)
                StaticState.Register(static () => instance = null);
            return instance ??= new();
        }
    }

    public bool AreNotificationsEnabled
    {
        get => areNotificationsEnabled;
        set
        {
            if (areNotificationsEnabled == value)
                return;
            areNotificationsEnabled = value;
            CustomPlayerPrefs.SetBool(AreNotificationsEnabledKey, value);
        }
    }

    public Dictionary<string, List<string>> RegisteredNotificationsIdentifiers { get; } = [];

    public void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback)
    {
        this.onCompleteCallback = onCompleteCallback;
        Initialize();
    }

    /// Once. Whoever registers notes when the game goes to the background listens for that before this is called.
    public void Initialize()
    {
        ZqApplicationStateRegister.OnApplicationEnteredBackground += OnApplicationEnteredBackground;
        areNotificationsEnabled = CustomPlayerPrefs.GetBool(AreNotificationsEnabledKey, EngineNotificationSettings.DefaultEnabledNotifications);
        var complete = onCompleteCallback;
        onCompleteCallback = null;
        if (areNotificationsEnabled)
            EngineNotificationManager.RegisterNotificationChannel();
        complete?.Invoke();
        if (areNotificationsEnabled)
            ClearAllNotifications();
    }

    public bool RegisterLocalNotification(ref NotificationData notificationData)
    {
        notificationData.fireDate = VerifyDate(notificationData.fireDate);
        string id = notificationData.notificationId;
        if (RegisteredNotificationsIdentifiers.ContainsKey(id))
        {
            CustomDebug.LogWarning($"Notification id already exists, notification {id} won't be set!");
            return false;
        }
        if (TakeDates(notificationData).Count == 0)
            return false;
        RegisteredNotificationsIdentifiers.Add(id, []);
        registeredNotifications.Add(notificationData);
        return true;
    }

    /// Takes what is free of the days on which a note wants to be shown.
    List<DateTime> TakeDates(NotificationData note)
    {
        var dates = new List<DateTime>();
        for (int day = 0; day < note.notificationShowCount; day++)
            if (note.fireDate.AddDays(day) is var date && CanRegisterNotificationForDate(date, note.notificationId))
            {
                dates.Add(date);
                notificationDates.Add(date);
            }
        return dates;
    }

    public void UnregisterLocalNotification(string notificationId)
    {
        if (RegisteredNotificationsIdentifiers.Remove(notificationId, out var copies))
            copies.ForEach(EngineNotificationManager.ClearNotification);
        foreach (var note in registeredNotifications.FindAll(n => n.notificationId == notificationId))
        {
            registeredNotifications.Remove(note);
            notificationDates.Remove(note.fireDate);
        }
    }

    public void ClearAllNotifications()
    {
        notificationDates.Clear();
        registeredNotifications.Clear();
        RegisteredNotificationsIdentifiers.Clear();
        EngineNotificationManager.ClearAllNotifications();
    }

    void OnApplicationEnteredBackground(bool isEntered)
    {
        EngineNotificationManager.ClearAllNotifications();
        notificationDates.Clear();
        if (isEntered && areNotificationsEnabled)
            registeredNotifications.ForEach(ScheduleLocalNotification);
    }

    void ScheduleLocalNotification(NotificationData note)
    {
        string title = string.IsNullOrEmpty(note.notificationTitle) ? TargetSettings.ApplicationName : note.notificationTitle;
        foreach (var date in TakeDates(note))
            RegisteredNotificationsIdentifiers[note.notificationId].Add(EngineNotificationManager.ScheduleLocalNotification(title, note.notificationText, date, note.intentData));
    }

    /// What falls into the night waits for the morning, and there for an hour that is free.
    DateTime VerifyDate(DateTime date)
    {
        if (date.Hour is >= MinNotificationHour and < MaxNotificationHour)
            return date;
        var morning = date.AddHours(MinNotificationHour - date.Hour + (date.Hour < MinNotificationHour ? 0 : HoursInDay));
        return FindEmptyDateTime(morning) is { Hour: < MaxNotificationHour } free ? free : morning;
    }

    DateTime? FindEmptyDateTime(DateTime date) => FindEmptyHour(notificationDates.FindAll(taken => (taken.Day, taken.Month) == (date.Day, date.Month)), date);

    /// Null where the day has none left.
    DateTime? FindEmptyHour(List<DateTime> taken, DateTime date)
    {
        for (var free = date; free.Day == date.Day; free = free.AddHours(minHoursBetweenNotifications))
            if (!taken.Exists(other => IsTooNear(other, free)))
                return free;
        return null;
    }

    bool IsTooNear(DateTime one, DateTime other) => Math.Abs((one - other).TotalHours) < minHoursBetweenNotifications;

    bool CanRegisterNotificationForDate(DateTime date, string id)
    {
        var now = Clock.Now;
        string? reason = date <= now ? $"Notification date {date} is less than {now}, notification {id} won't be set!"
            : date >= now.AddYears(1) ? $"Notification date is to big, notification {id} won't be set!"
            : notificationDates.Exists(taken => IsTooNear(taken, date)) ? $"Time between notifications less, then minimal, notification {id} won't be set!"
            : null;
        if (reason is not null)
            CustomDebug.LogWarning(reason);
        return reason is null;
    }
}
