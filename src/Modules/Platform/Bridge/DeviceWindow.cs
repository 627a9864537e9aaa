using Brakkel.Engine;
using AndroidJavaProxyCallback = Modules.Platform.ZqAndroidJavaCallback.AndroidJavaProxyCallback;

namespace Modules.Platform;

/// <summary>Reports to the <see cref="ZqActivity"/> whether the game is visible. It isn't while its window is minimised.</summary>
static class DeviceWindow
{
    static AndroidJavaProxyCallback? watcher;

    /// <summary>Sets the callback that receives the changes. There is only one, so it replaces the previous one.</summary>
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
