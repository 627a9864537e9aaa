using Brakkel.Engine;

namespace Brakkel.Device;

public class NotificationSettings : DataAsset
{
    List<Notification> allNotifications = [];

    public Notification GetNotificationByType(NotificationType type) => allNotifications.First(n => n.NotificationType == type);
    public List<Notification> GetAllNotificationByType(NotificationType type) => allNotifications.FindAll(n => n.NotificationType == type);
}
