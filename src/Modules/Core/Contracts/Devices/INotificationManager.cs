namespace Modules.General.Abstraction;

/// <summary>Manages the notifications that the system shows while the game is in the background.</summary>
public interface INotificationManager
{
    bool AreNotificationsEnabled { get; set; }
    /// <summary>For each notification, the system's identifiers of its scheduled copies.</summary>
    Dictionary<string, List<string>> RegisteredNotificationsIdentifiers { get; }
    void Initialize();

    /// <summary>Returns false when the notification can't be scheduled. May change its date, so that it doesn't appear at night.</summary>
    bool RegisterLocalNotification(ref NotificationData notificationData);

    void UnregisterLocalNotification(string notificationId);
    void ClearAllNotifications();
}
