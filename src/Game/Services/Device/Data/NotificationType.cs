namespace Brakkel.Services.Device;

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
