using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>Provides the network status: whether there is a connection, and of which kind.</summary>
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

    /// <summary>Raised when the status changes, also from one kind of network to another. It may be raised on any thread.</summary>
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
