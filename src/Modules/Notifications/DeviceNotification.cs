namespace Modules.Notification;

/// <summary>A notification that the device shows at a given local time.</summary>
public sealed record DeviceNotification
{
    public required string Title { get; init; }
    public required string Text { get; init; }
    public required DateTime FireTime { get; init; }
    /// <summary>The name of an icon that is part of the build. The same applies to the large icon.</summary>
    public string SmallIcon { get; init; } = "";
    public string LargeIcon { get; init; } = "";
    /// <summary>Data that the game receives when the player opens it through this notification, or null.</summary>
    public string? IntentData { get; init; }
}
