namespace Modules.Gpgs;

public interface IGpgsSettings
{
    bool IsGpgsEnabled { get; }
    string AppId { get; }
    /// <summary>The id needed for authorisation codes, with which a server can request data about the player. Empty if they aren't needed.</summary>
    string WebClientId { get; }
}
