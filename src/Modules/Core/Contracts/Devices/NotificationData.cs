namespace Modules.General.Abstraction;

/// <summary>A notification that is shown on `notificationShowCount` days in a row.</summary>
public struct NotificationData(string notificationId, string notificationText, DateTime fireDate, int notificationShowCount, string? notificationTitle = null, string? intentData = null)
{
    public string notificationId = notificationId;
    /// <summary>When this is null or empty, the name of the game is shown.</summary>
    public string? notificationTitle = notificationTitle;
    public string notificationText = notificationText;
    public DateTime fireDate = fireDate;
    public int notificationShowCount = notificationShowCount;
    /// <summary>Returned to the game when the player opens it through this notification.</summary>
    public string? intentData = intentData;
}
