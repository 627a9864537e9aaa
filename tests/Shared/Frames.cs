using Brakkel.Engine;

namespace Brakkel.Tests;

/// Runs frames while something goes on beside them: a request, a worker, a wait in real time.
public static class Frames
{
    public static T Await<T>(Task<T> task)
    {
        Until(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    /// Fails after a minute: on a busy machine other threads wait long for their turn.
    public static void Until(Func<bool> condition)
    {
        for (long end = Environment.TickCount64 + 60_000; !condition(); Thread.Sleep(2))
        {
            Assert.True(Environment.TickCount64 < end, "It takes too long.");
            GameLoop.Frame();
        }
    }
}
