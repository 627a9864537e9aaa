using Brakkel.Engine;

namespace Brakkel.Tests;

/// The base of tests that run frames: each starts with an empty scene, a clock at 0, an empty data folder, and a log that is kept.
public abstract class GameTest : IDisposable
{
    protected readonly List<string> Logged = [];

    protected GameTest()
    {
        StaticState.Reset();
        TestData.Clear();
        MainThread.Claim();
        Luck.Seed(1);
        Log.Output = Logged.Add;
    }

    public virtual void Dispose()
    {
        StaticState.Reset();
        SynchronizationContext.SetSynchronizationContext(null);
        GC.SuppressFinalize(this);
    }
}
