using Brakkel.Engine;

namespace Modules.Platform;

/// Lets threads over to the device's side, one at a time.
public static class ThreadDispatcher
{
    static readonly Lock deviceSide = new();
    static Thread? mainThread;

    /// Called once on the main thread, before the first scene.
    public static void Initialize()
    {
        StaticState.Register(static () => mainThread = null);
        mainThread ??= Thread.CurrentThread;
    }

    /// Before the start, every thread counts as the main one.
    public static bool IsMainThread(Thread thread) => mainThread is null || thread == mainThread;

    public static void CheckThreadAttach(Action action)
    {
        lock (deviceSide)
            action();
    }
}
