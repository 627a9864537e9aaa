using Brakkel.Engine;

namespace Modules.Platform;

/// Asks the engine, for tools that run without a device's side.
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
