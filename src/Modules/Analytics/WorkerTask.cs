using Brakkel.Engine;

namespace Brakkel.Analytics;

/// For back-ends that may be called on another thread. Two sends may change places.
static class WorkerTask
{
    public static void Run(Action send) => Task.Run(() =>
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
}
