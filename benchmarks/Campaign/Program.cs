using Brakkel.Benchmarks;
using Brakkel.Composition;

// Plays everything that can be played by itself, without a window: whether all can be won, how long it takes, and what goes wrong.
//   dotnet run -c Release --project benchmarks/Campaign -- [SEEDS [NAME]]      NAME is a part of a level's name or of its mode: "chapter 2", "farm", "Snuffer"
//   dotnet run -c Release --project benchmarks/Campaign -- memory              battle after battle in the running game
GameContent.Register();
if (args is ["memory"])
{
    Memory.Measure();
    return 0;
}
int seeds = args.Length > 0 ? int.Parse(args[0]) : 1, troubles = 0;
var summary = new Summary();
foreach (var level in Levels.All.Where(l => args.Length < 2 || $"{l.Mode} {l.Name}".Contains(args[1], StringComparison.OrdinalIgnoreCase)).ToList())
    for (int seed = 1; seed <= seeds; seed++)
    {
        var run = new Run(level, seed);
        troubles += run.Play();
        summary.Add(level, run);
    }
summary.Write();
Console.WriteLine(troubles == 0 ? "Every level came to an end." : $"{troubles} troubles.");
return troubles == 0 ? 0 : 1;
