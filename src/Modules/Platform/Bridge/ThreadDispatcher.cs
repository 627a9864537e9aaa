using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>Ensures that only one thread at a time calls the device.</summary>
public static class ThreadDispatcher
{
    static readonly Lock deviceSide = new();
    static Thread? mainThread;

    /// <summary>Called on the main thread when the game starts.</summary>
    public static void Initialize()
    {
        StaticState.Register(static () => mainThread = null);
        mainThread ??= Thread.CurrentThread;
    }

    /// <summary>Whether this is the main thread. True for every thread as long as <see cref="Initialize"/> hasn't been called.</summary>
    public static bool IsMainThread(Thread thread) => mainThread is null || thread == mainThread;

    public static void CheckThreadAttach(Action action)
    {
        lock (deviceSide)
            action();
    }
}
