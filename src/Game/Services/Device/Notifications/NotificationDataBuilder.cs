using Brakkel.UI;
using Modules.General.Abstraction;

namespace Brakkel.Device;

public static class NotificationDataBuilder
{
    /// <summary>Creates a notification that is shown once, in the player's language.</summary>
    public static NotificationData CreateNotificationData(Notification notification, DateTime fireTime, ILocalizationProvider localizationProvider) => new(
        Guid.NewGuid().ToString(), localizationProvider.Get(notification.NotificationText), fireTime, 1, localizationProvider.Get(notification.NotificationTitle));
}
