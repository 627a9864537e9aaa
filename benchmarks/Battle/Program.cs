using System.Diagnostics;
using Brakkel.Benchmarks;
using Brakkel.Engine;

// A battle without a window, beside the bare physics package with the same room and bodies. Run it with -c Release.
// It is to run far faster than it is played, to allocate next to nothing once warm, and to end the same way from the same seed, on one core or on all.
// Within the warm-up every fighter has been aimed at and hit, and the pools have filled.
const int warmUp = 3600, ticks = 3600;

var melee = new Melee(1);
var room = new BareRoom(melee);
var battle = Measure(Melee.Tick);
var bare = Measure(room.Tick);
Console.WriteLine($"{melee.Fighters.Count} fighters: {battle.Steps:0} steps a second, {battle.Steps * 0.02:0} times as fast as played; bare physics {bare.Steps:0}");
Console.WriteLine($"managed bytes a step: {battle.Bytes}, bare physics {bare.Bytes}");
int first = melee.State();
foreach (bool isParallel in (bool[])[false, true])
{
    melee = new(1);
    Physics.IsParallel = isParallel;
    for (int i = 0; i < warmUp + ticks; i++)
        Melee.Tick();
    Console.WriteLine($"The same seed on {(isParallel ? "all cores" : "one core")} gave {(melee.State() == first ? "the same" : "ANOTHER")} battle.");
}

static (double Steps, long Bytes) Measure(Action tick)
{
    for (int i = 0; i < warmUp; i++)
        tick();
    long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
    for (int i = 0; i < ticks; i++)
        tick();
    return (ticks / Stopwatch.GetElapsedTime(start).TotalSeconds, (GC.GetAllocatedBytesForCurrentThread() - before) / ticks);
}
