using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Benchmarks;

/// Whether the running game keeps anything of the battles that are over.
static class Memory
{
    const int First = 5, Last = 50;

    /// The same few levels again and again, so that all their content is loaded by the first measurement.
    const int Levels = 5;

    public static void Measure()
    {
        MainThread.Claim();
        Log.Output = static _ => { };
        Luck.Seed(1);
        PlainPlayer.StartGame();
        long first = 0;
        for (int battles = 1; battles <= Last; battles++)
        {
            PlainPlayer.Play(1 + battles % Levels);
            if (battles is not (First or Last))
                continue;
            long bytes = GC.GetTotalMemory(forceFullCollection: true);
            first = first == 0 ? bytes : first;
            Console.WriteLine($"after {battles,2} battles {bytes / 1e6:0.0} MB, {(double)bytes / first:0.000} of the first measurement, "
                + $"{Living.Objects.Sum(static kind => kind.Value)} objects in the scene, {Living.Listeners.Sum(static kind => kind.Value)} listeners");
        }
        StaticState.Reset();
    }
}
