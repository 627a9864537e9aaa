using System.Diagnostics;
using Brakkel.Benchmarks;
using Brakkel.Engine;

// A battle without a window. Run it with -c Release. It is to run far faster than it is played, to allocate next to nothing once warm,
// and to end the same way from the same seed.
const int ticks = 3600;

var melee = new Melee(1);
for (int i = 0; i < 500; i++)
    Melee.Tick();
int collections = GC.CollectionCount(0);
long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
for (int i = 0; i < ticks; i++)
    Melee.Tick();
double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
long bytes = GC.GetAllocatedBytesForCurrentThread() - before;
Console.WriteLine($"{melee.Fighters.Count} fighters: {ticks / seconds:0} steps a second, {ticks * 0.02 / seconds:0} times as fast as played");
Console.WriteLine($"managed bytes a step: {bytes / ticks}; collections: {GC.CollectionCount(0) - collections}");
int first = melee.State();

melee = new(1);
for (int i = 0; i < 500 + ticks; i++)
    Melee.Tick();
Console.WriteLine(melee.State() == first ? "The same seed gave the same battle." : "The same seed gave ANOTHER battle.");
