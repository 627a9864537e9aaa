using Brakkel.Engine;

namespace Brakkel.Device;

public class NotificationSettings : DataAsset
{
    List<Notification> allNotifications = [];

    /// The first; null where the table has none.
    public Notification? GetNotificationByType(NotificationType type) => allNotifications.Find(n => n.NotificationType == type);
    public List<Notification> GetAllNotificationByType(NotificationType type) => allNotifications.FindAll(n => n.NotificationType == type);
}
