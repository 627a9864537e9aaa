using Brakkel.Composition;

namespace Brakkel.Device;

/// What the machine tells the player while the game is closed.
public class Notification
{
    public NotificationType NotificationType;
    [Names(Named.Text)] public string NotificationTitle = "", NotificationText = "";
    public float RemindTimeInHours;
    public float RemindTimeBeforeOfferExpired;
}
