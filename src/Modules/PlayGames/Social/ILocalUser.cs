namespace Modules.Gpgs.Social;

/// The player himself.
public interface ILocalUser : IUserProfile
{
    IUserProfile[]? friends { get; }
    bool authenticated { get; }
    bool underage { get; }

    void Authenticate(Action<bool>? callback);
    /// The text says what went wrong.
    void Authenticate(Action<bool, string>? callback);
    void LoadFriends(Action<bool>? callback);
}
