namespace Modules.Notification;

/// <summary>A category of notifications. On some devices, the player can silence each category separately.</summary>
public sealed record NotificationChannel
{
    public required string Id { get; init; }
    public required string Name { get; init; }
    public string Description { get; init; } = "";
    public int Importance { get; init; }
}
