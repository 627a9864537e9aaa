namespace Modules.Notification.Obsolete;

public class NotificationData
{
    /// <summary>Notifications with the same key can be cancelled together.</summary>
    public string Key = "";
    public string Id = "";
    public string Title = "";
    public string? Description;
    public DateTime FireDate;
    public int DaysRepeat;
    /// <summary>The name of the device's class that draws the notification, or null for the standard look.</summary>
    public string? CustomViewFactoryClassName;

    public NotificationData() { }

    public NotificationData(NotificationData other) =>
        (Key, Id, Title, Description, FireDate, DaysRepeat, CustomViewFactoryClassName)
        = (other.Key, other.Id, other.Title, other.Description, other.FireDate, other.DaysRepeat, other.CustomViewFactoryClassName);
}
