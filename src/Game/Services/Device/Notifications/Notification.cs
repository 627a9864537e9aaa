using Brakkel.Composition;

namespace Brakkel.Device;

/// <summary>A message that the device shows to the player while the game is closed or in the background.</summary>
public class Notification
{
    public NotificationType NotificationType;
    [Names(Named.Text)] public string NotificationTitle = "", NotificationText = "";
    public float RemindTimeInHours;
    public float RemindTimeBeforeOfferExpired;
}
