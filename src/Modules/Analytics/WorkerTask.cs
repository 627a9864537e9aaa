using Brakkel.Engine;

namespace Modules.Analytics;

/// For back-ends that may be called on another thread. Two sends may change places.
public static class WorkerTask
{
    /// How long the end of the program waits for them.
    static readonly TimeSpan patience = TimeSpan.FromSeconds(1);
    static readonly Lock gate = new();
    static Task underWay = Task.CompletedTask;

    public static void Run(Action send)
    {
        var task = Task.Run(() =>
        {
            try
            {
                send();
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
        });
        lock (gate)
            underWay = underWay.IsCompleted ? task : Task.WhenAll(underWay, task);
    }

    /// Called last: the program's threads end with it. False if they take too long.
    public static bool Finish()
    {
        Task last;
        lock (gate)
            last = underWay;
        return last.Wait(patience);
    }
}
