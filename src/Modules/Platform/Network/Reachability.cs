namespace Modules.Platform;

/// Somebody who knows the network and tells when it changes.
public abstract class Reachability
{
    /// Of the one made last.
    protected static Action<NetworkStatus>? networkStatusSetter;

    public abstract NetworkStatus GetNetworkStatus();
}
