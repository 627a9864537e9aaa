namespace Modules.Platform;

/// <summary>The base class for sources of the network status. They also report its changes.</summary>
public abstract class Reachability
{
    /// <summary>Receives changes of the network status. All instances share this callback, which is set by the one created last.</summary>
    protected static Action<NetworkStatus>? networkStatusSetter;

    public abstract NetworkStatus GetNetworkStatus();
}
