using R3;

namespace Brakkel.Engine;

/// <summary>Runs work items once in every frame or physics step, in the order in which they were registered.</summary>
public sealed class GameFrames : FrameProvider
{
    public static readonly GameFrames Each = new(static () => Clock.Frame), Late = new(static () => Clock.Frame), Steps = new(static () => steps);

    static long steps;
    readonly Func<long> count;
    readonly List<IFrameRunnerWorkItem> items = [];

    GameFrames(Func<long> count) => this.count = count;

    public override long GetFrameCount() => count();
    public override void Register(IFrameRunnerWorkItem item) => items.Add(item);

    /// <summary>Runs all items once. Items that are added meanwhile wait for the next time.</summary>
    internal void Run()
    {
        if (this == Steps)
            steps++;
        int kept = 0, running = items.Count;
        for (int i = 0; i < running; i++)
            if (GoesOn(items[i]))
                items[kept++] = items[i];
        items.RemoveRange(kept, running - kept);
    }

    bool GoesOn(IFrameRunnerWorkItem item)
    {
        try
        {
            return item.MoveNext(count());
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }

    internal void Reset()
    {
        items.Clear();
        steps = 0;
    }
}
