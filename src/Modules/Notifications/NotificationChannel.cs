namespace Modules.Notification;

/// A kind of notifications that the player may silence by itself, on devices that can do that.
public sealed record NotificationChannel
{
    public required string Id { get; init; }
    public required string Name { get; init; }
    public string Description { get; init; } = "";
    public int Importance { get; init; }
}
