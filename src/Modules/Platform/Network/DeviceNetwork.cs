using Brakkel.Engine;
using AndroidJavaProxyCallback = Modules.Platform.ZqAndroidJavaCallback.AndroidJavaProxyCallback;

namespace Modules.Platform;

/// The device's side of <see cref="ReachabilityAndroid"/>. It tells the numbers of <see cref="NetworkStatus"/>, which are those of <see cref="InternetAccess"/>.
static class DeviceNetwork
{
    public static int Status => (int)Internet.Access;

    public static void Watch(AndroidJavaProxyCallback callback) => Internet.Changed += () => callback.OnCallback(Status);
}
