using Brakkel.Engine;
using AndroidJavaProxyCallback = Modules.Platform.ZqAndroidJavaCallback.AndroidJavaProxyCallback;

namespace Modules.Platform;

/// Tells the activity whether the game can be seen: not while its window is minimised.
static class DeviceWindow
{
    static AndroidJavaProxyCallback? watcher;

    /// There is one; the next takes its place.
    public static void Watch(AndroidJavaProxyCallback callback)
    {
        if (watcher is null)
        {
            StaticState.Register(static () => watcher = null);
            Application.BackgroundChanged += Tell;
        }
        watcher = callback;
    }

    static void Tell(bool hidden)
    {
        try
        {
            watcher!.OnCallback(!hidden);
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
    }
}
