using System.Globalization;

namespace Modules.Notification;

/// Hands notifications to the device, on one channel. Its numbers for them travel as texts.
public static class EngineNotificationManager
{
    public static void Initialize(Action? callback)
    {
        RegisterNotificationChannel();
        callback?.Invoke();
    }

    public static void RegisterNotificationChannel() => DeviceNotifications.RegisterChannel(new()
    {
        Id = EngineNotificationSettings.ChannelId,
        Name = EngineNotificationSettings.ChannelName,
        Description = EngineNotificationSettings.ChannelDescription,
        Importance = 3,
    });

    public static string ScheduleLocalNotification(string title, string text, DateTime fireDate, string? intentData) => DeviceNotifications.Send(new()
    {
        Title = title,
        Text = text,
        FireTime = fireDate,
        SmallIcon = EngineNotificationSettings.SmallIconName,
        LargeIcon = EngineNotificationSettings.LargeIconName,
        IntentData = intentData,
    }, EngineNotificationSettings.ChannelId).ToString(CultureInfo.InvariantCulture);

    public static void ClearNotification(string id) => DeviceNotifications.Cancel(int.Parse(id, CultureInfo.InvariantCulture));
    public static void ClearAllNotifications() => DeviceNotifications.CancelAll();

    /// What was given along with the notification by which the player has opened the game; null if there was none.
    public static string? GetLastNotificationIntent() => DeviceNotifications.LastIntentData;
}
