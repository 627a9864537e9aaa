/*
 * Signs the player in through a class in the device's library and takes over the name and id on
 * success. The state of the sign-in isn't stored here: authenticated and underage ask the device
 * whenever they are read.
 */
using Modules.Gpgs.Social;
using Modules.Platform;

namespace Modules.Gpgs;

public sealed class LocalUserGpgs : UserProfileGpgs, ILocalUserGpgs
{
    static readonly DeviceClass device = new("com.pandrel.ZqSocialGPGS.ZqLocalUserGPGS");

    /// <summary>
    /// The comparison with true turns null or an answer of another type into false.
    /// </summary>
    public bool authenticated => device.Call("ZqLocalUserGPGSIsAuthenticated", []) is true;
    public bool underage => device.Call("ZqLocalUserGPGSIsUnderage", []) is true;
    public IUserProfile[] friends => throw new NotImplementedException();

    public void Authenticate(Action<bool>? callback) => device.Call("ZqLocalUserGPGSAuthenticate", [ZqAndroidJavaCallback.ProxyCallback((bool isSignedIn) =>
    {
        // If the player's record can't be read, name and id keep their old values, yet the
        // callback still reports a successful sign-in.
        if (isSignedIn && NativeJson.Read<NativeUserProfile>(device.Call("ZqLocalUserGPGSGetCurrentPlayerJSON", []) as string) is { } player)
            (userName, id) = (player.displayName ?? "", player.id ?? "");
        callback?.Invoke(isSignedIn);
    })]);

    public void Authenticate(Action<bool, string>? callback) => throw new NotImplementedException();
    public void LoadFriends(Action<bool>? callback) => throw new NotImplementedException();
}
