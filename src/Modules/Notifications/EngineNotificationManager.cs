using System.Globalization;

namespace Modules.Notification;

/// <summary>Passes notifications to the device, all on the same channel. The device's numeric ids are returned as text.</summary>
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

    /// <summary>Returns the data of the notification through which the player opened the game, or null if there was none.</summary>
    public static string? GetLastNotificationIntent() => DeviceNotifications.LastIntentData;
}
