namespace Modules.Notification;

/// What the device is to show, and when in local time.
public sealed record DeviceNotification
{
    public required string Title { get; init; }
    public required string Text { get; init; }
    public required DateTime FireTime { get; init; }
    /// Names of pictures that belong to the build.
    public string SmallIcon { get; init; } = "";
    public string LargeIcon { get; init; } = "";
    /// Given back to the game that is opened by it.
    public string? IntentData { get; init; }
}
