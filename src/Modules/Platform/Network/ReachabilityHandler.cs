using Brakkel.Engine;

namespace Modules.Platform;

/// Whether there is a network, and of which kind.
public sealed class ReachabilityHandler
{
    static ReachabilityHandler? instance;

    NetworkStatus networkStatus;

    ReachabilityHandler() => networkStatus = new ReachabilityAndroid(SetNetworkStatus).GetNetworkStatus();

    public static ReachabilityHandler Instance
    {
        get
        {
            if (instance is null)
                StaticState.Register(static () => instance = null);
            return instance ??= new();
        }
    }

    /// Also from one kind of network to another. On the thread of the one who reports it, which need not be the main one.
    public event Action<NetworkStatus>? NetworkReachabilityStatusChanged;

    public NetworkStatus NetworkStatus
    {
        get => networkStatus;
        set => SetNetworkStatus(value);
    }

    public void SetNetworkStatus(NetworkStatus status)
    {
        if (status == networkStatus)
            return;
        networkStatus = status;
        NetworkReachabilityStatusChanged?.Invoke(status);
    }
}
