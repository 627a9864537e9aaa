namespace Modules.Platform;

/// <summary>Wraps a method so that it can be passed to the device as an argument, and called by the device.</summary>
public static class ZqAndroidJavaCallback
{
    public static AndroidJavaProxyCallback ProxyCallback(Delegate? proxyCallback, float time = -1) => new(new(proxyCallback, time));

    public sealed class AndroidJavaProxyCallback(ZqAndroidCallback proxyCallback)
    {
        /// <summary>Called by the device. Throws if the arguments don't fit the method's parameters.</summary>
        public void OnCallback(params object?[] arguments) => proxyCallback.DynamicInvoke(arguments);

        /// <summary>Passes the array as a single argument, not each text as a separate one.</summary>
        public void OnCallback(string[] texts) => proxyCallback.DynamicInvoke([texts]);
    }
}
