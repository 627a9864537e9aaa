namespace Modules.Gpgs.Social;

/// <summary>The player on this device.</summary>
public interface ILocalUser : IUserProfile
{
    IUserProfile[]? friends { get; }
    bool authenticated { get; }
    bool underage { get; }

    void Authenticate(Action<bool>? callback);
    /// <summary>Signs the player in. The callback also receives a text that describes the error.</summary>
    void Authenticate(Action<bool, string>? callback);
    void LoadFriends(Action<bool>? callback);
}
