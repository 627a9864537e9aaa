namespace Modules.Gpgs;

public interface IGpgsSettings
{
    bool IsGpgsEnabled { get; }
    string AppId { get; }
    /// For codes by which a server can ask about the player.
    string WebClientId { get; }
}
