using Brakkel.Benchmarks;
using Brakkel.Engine;

// A battle without a window, beside the bare physics package with the same room and bodies. Run it with -c Release.
// It is to run far faster than it is played, to allocate next to nothing once warm, and to end the same way from the same seed, on one core or on all.
// Within the warm-up everybody has shot or struck. What is allocated afterwards are tables that grow with the largest crowd so far,
// most of them the package's own: how soon differs from seed to seed, and after ten minutes of battle hardly any does.
const int seeds = 6, warmUp = 3600, ticks = 3600;

Melee melee = null!;
BareRoom room = null!;
var (battle, bare) = (new Meter(Melee.Tick), new Meter(() => room.Tick()));
for (int seed = 1; seed <= seeds; seed++)
{
    melee = new(seed);
    room = new(melee);
    // Both take turns: the bare bodies follow the fighters, and a busy machine slows both alike.
    for (int i = 0; i < warmUp; i++)
    {
        Melee.Tick();
        room.Tick();
    }
    for (int i = 0; i < ticks; i++)
    {
        battle.Tick();
        bare.Tick();
    }
}
Console.WriteLine($"{melee.Fighters.Count} fighters: {battle.Speed:0} steps a second, {battle.Speed * 0.02:0} times as fast as played; bare physics {bare.Speed:0}");
Console.WriteLine($"managed bytes a step: {battle.Bytes:0.0}, bare physics {bare.Bytes:0.0}");
int first = melee.State();
foreach (bool isParallel in (bool[])[false, true])
{
    melee = new(seeds);
    Physics.IsParallel = isParallel;
    for (int i = 0; i < warmUp + ticks; i++)
        Melee.Tick();
    Console.WriteLine($"The same seed on {(isParallel ? "all cores" : "one core")} gave {(melee.State() == first ? "the same" : "ANOTHER")} battle.");
}
