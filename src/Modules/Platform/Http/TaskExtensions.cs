using Brakkel.Engine;

namespace Http;

public static class TaskExtensions
{
    /// Milliseconds between two looks at the network.
    const int ReachabilityDelay = 1000;

    /// The calling thread's; one that has none throws.
    public static SynchronizationContext GetSynchronizationContext()
    {
        if (SynchronizationContext.Current is { } context)
            return context;
        const string message = "Current SynchronizationContext is null.";
        Log.Error(message);
        throw new NullReferenceException(message);
    }

    /// Runs in the next frame when called on the main thread.
    public static void PostToOnMainThread<T>(this Action<T>? action, T argument)
    {
        if (action is not null)
            GetSynchronizationContext().Post(_ => action(argument), null);
    }

    public static void PostToOnMainThread<T1, T2>(this Action<T1, T2>? action, T1 first, T2 second)
    {
        if (action is not null)
            GetSynchronizationContext().Post(_ => action(first, second), null);
    }

    /// A cancelled wait ends early, and well.
    public static async Task DelayWithoutException(int milliseconds, CancellationToken cancellationToken)
    {
        try
        {
            await Task.Delay(milliseconds, cancellationToken);
        }
        catch (Exception)
        {
            // Whoever waits looks at the token himself.
        }
    }

    public static async Task WaitForInternetReachableAsync(CancellationToken cancellationToken)
    {
        while (Internet.Access == InternetAccess.None)
            await Task.Delay(ReachabilityDelay, cancellationToken);
    }
}
