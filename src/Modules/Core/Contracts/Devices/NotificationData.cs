namespace Modules.General.Abstraction;

/// One note, shown on as many days in a row as `notificationShowCount` says.
public struct NotificationData(string notificationId, string notificationText, DateTime fireDate, int notificationShowCount, string? notificationTitle = null, string? intentData = null)
{
    public string notificationId = notificationId;
    /// Without one, the name of the game.
    public string? notificationTitle = notificationTitle;
    public string notificationText = notificationText;
    public DateTime fireDate = fireDate;
    public int notificationShowCount = notificationShowCount;
    /// Given back when the player opens the game by this note.
    public string? intentData = intentData;
}
