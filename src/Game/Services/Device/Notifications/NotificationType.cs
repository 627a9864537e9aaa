namespace Brakkel.Device;

public enum NotificationType
{
    None,
    RemindPlay,
    ChestAvailable,
    ChestNotStarted,
    FarmMissionsUpdated,
    OfferNotification,
    EventNotification,
}
