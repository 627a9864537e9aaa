namespace Modules.Platform;

/// Makes a method one that the device can call, to be passed to it as an argument.
public static class ZqAndroidJavaCallback
{
    public static AndroidJavaProxyCallback ProxyCallback(Delegate? proxyCallback, float time = -1) => new(new(proxyCallback, time));

    public sealed class AndroidJavaProxyCallback(ZqAndroidCallback proxyCallback)
    {
        /// Called by the device. It throws where the method does not take such arguments.
        public void OnCallback(params object?[] arguments) => proxyCallback.DynamicInvoke(arguments);

        /// One argument, not as many as there are texts.
        public void OnCallback(string[] texts) => proxyCallback.DynamicInvoke([texts]);
    }
}
