using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;
using R3;

namespace Brakkel.Benchmarks;

/// Whether the running game keeps anything of the battles that are over.
static class Memory
{
    const int First = 5, Last = 50;

    /// The same few levels again and again, so that all their content is loaded by the first measurement.
    const int Levels = 5;

    public static void Measure()
    {
        string folder = Directory.CreateTempSubdirectory("brakkel").FullName;
        Folders.Use(folder);
        MainThread.Claim();
        Log.Output = static _ => { };
        Luck.Seed(1);
        GameStart.Run();
        PlainPlayer.Join();
        var states = GameStart.ProjectContainer.Resolve<IStateChangeController>();
        int battles = 0;
        long first = 0;
        while (battles < Last)
        {
            GoOnUntil(EGameState.InGame);
            GoOnUntil(EGameState.InMenu);
            ServicesHub.Instance.Player.SetCurrentLevel(1 + ++battles % Levels);
            GameLoop.Advance(1);
            if (battles is not (First or Last))
                continue;
            long bytes = GC.GetTotalMemory(forceFullCollection: true);
            int objects = Scenery.FindComponents<Transform>(includeInactive: true).Count;
            first = first == 0 ? bytes : first;
            Console.WriteLine($"after {battles,2} battles {bytes / 1e6:0.0} MB, {(double)bytes / first:0.000} of the first measurement, {objects} objects in the scene");
        }
        Folders.Use(null);
        Directory.Delete(folder, recursive: true);

        void GoOnUntil(EGameState state)
        {
            while (states.State != state)
                GameLoop.Frame();
        }
    }
}
