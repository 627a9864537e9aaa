using Brakkel.Engine;
using Modules.Gpgs.Social;

namespace Modules.Gpgs;

/// <summary>Replaces the player in builds for stores other than Google Play, where signing in always fails.</summary>
sealed class LocalUserGpgsDummy : ILocalUserGpgs
{
    public string userName => "";
    public string id => "";
    public bool isFriend => false;
    public UserState state => UserState.Offline;
    public Texture? image => null;
    public IUserProfile[]? friends => null;
    public bool authenticated => false;
    public bool underage => false;
    public void Authenticate(Action<bool>? callback) => callback?.Invoke(false);
    public void Authenticate(Action<bool, string>? callback) => callback?.Invoke(false, "");
    public void LoadFriends(Action<bool>? callback) => callback?.Invoke(false);
}
