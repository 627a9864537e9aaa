using Brakkel.Engine;

namespace Brakkel.Device;

public class NotificationSettings : DataAsset
{
    List<Notification> allNotifications = [];

    /// <summary>Returns the first notification of this type, or null.</summary>
    public Notification? GetNotificationByType(NotificationType type) => allNotifications.Find(n => n.NotificationType == type);
    public List<Notification> GetAllNotificationByType(NotificationType type) => allNotifications.FindAll(n => n.NotificationType == type);
}
