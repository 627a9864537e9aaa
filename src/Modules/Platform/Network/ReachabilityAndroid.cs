namespace Modules.Platform;

/// <summary>Gets the network status from the device.</summary>
public sealed class ReachabilityAndroid : Reachability
{
    const string ClassName = "ZqNetworkReachability", MethodInit = "ZqNetworkReachabilityInit", MethodGetNetworkStatus = "ZqNetworkReachabilityNetworkStatus";

    public ReachabilityAndroid(Action<NetworkStatus> setter)
    {
        networkStatusSetter = setter;
        ZqAndroidJavaSingletone<ReachabilityAndroid>.RegisterClassName(ClassName);
        ZqAndroidJavaSingletone<ReachabilityAndroid>.CallStatic(MethodInit, ZqAndroidJavaCallback.ProxyCallback(NetworkReachabilityChanged));
    }

    public override NetworkStatus GetNetworkStatus() => (NetworkStatus)ZqAndroidJavaSingletone<ReachabilityAndroid>.CallStatic<int>(MethodGetNetworkStatus);

    static void NetworkReachabilityChanged(int status) => networkStatusSetter?.Invoke((NetworkStatus)status);
}
