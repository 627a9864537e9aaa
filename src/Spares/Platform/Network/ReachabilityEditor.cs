using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>Gets the network status from the engine. For tools that run without the device's side.</summary>
public sealed class ReachabilityEditor : Reachability
{
    static readonly Dictionary<InternetAccess, NetworkStatus> NetworkStatusByType = new()
    {
        [InternetAccess.None] = NetworkStatus.NotReachable,
        [InternetAccess.Mobile] = NetworkStatus.ReachableViaWwan,
        [InternetAccess.Local] = NetworkStatus.ReachableViaWiFi,
    };

    public ReachabilityEditor(Action<NetworkStatus> setter) => networkStatusSetter = setter;

    public override NetworkStatus GetNetworkStatus() => NetworkStatusByType[Internet.Access];

    public void InternetReachabilityChanged(InternetAccess access) => networkStatusSetter?.Invoke(NetworkStatusByType[access]);
}
