namespace Modules.General.Abstraction;

/// Notes that the machine shows while the game is closed.
public interface INotificationManager
{
    bool AreNotificationsEnabled { get; set; }
    /// The machine's own numbers for the copies of each note that it has been given.
    Dictionary<string, List<string>> RegisteredNotificationsIdentifiers { get; }
    void Initialize();

    /// False for a note that cannot be placed. Its date may move, so that nobody is woken at night.
    bool RegisterLocalNotification(ref NotificationData notificationData);

    void UnregisterLocalNotification(string notificationId);
    void ClearAllNotifications();
}
