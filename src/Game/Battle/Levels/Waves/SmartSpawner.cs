using Brakkel.Battle.Characters;
using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// Runs all queues of waves of the present room, side by side.
public sealed class SmartSpawner : IDisposable
{
    readonly List<SpawnerWavesQueue> wavesQueues = [];
    int? wantedWave;

    /// In this room. Until then it waits for the player's first move.
    public bool HasStarted { get; private set; }

    /// Every queue has begun its last wave. A room without waves waits for nobody.
    public bool AllMobsSpawned => HasStarted && wavesQueues.TrueForAll(static q => q.AllMobsSpawned);

    public void StartSpawn(int roomIndex)
    {
        var patterns = DataHub.Instance.SpawnsData;
        // A level that was won counts one room more than it has.
        var location = ServicesHub.Instance.LevelService.CurrentLevelData?.Location;
        var spawner = patterns.UseTestPattern ? patterns.TestPattern : roomIndex < location?.LevelsCount ? location.GetSpawner(roomIndex) : null;
        foreach (var info in spawner?.WavesQueues ?? [])
            if (info.SpawnWaves is { Length: > 0 } waves)
            {
                wavesQueues.Add(new(waves));
                wavesQueues[^1].Start();
            }
        HasStarted = true;
        if (wantedWave is { } wave)
            wavesQueues.ForEach(q => q.Spawn(wave));
        wantedWave = null;
    }

    /// A wave may be asked for while the room still waits for the player's first move: then it comes with the others.
    public void Request(int wave)
    {
        if (!HasStarted)
            wantedWave = wave;
    }

    /// Called when an enemy is out of the battle for good.
    public void RemoveCharacter(ICharacterManager enemy)
    {
        foreach (var queue in wavesQueues)
            queue.RemoveCharacter(enemy);
    }

    /// Waves no longer come by time, until a lost squad is brought back.
    public void Deactivate()
    {
        foreach (var queue in wavesQueues)
            queue.StopTimer();
    }

    public void Dispose()
    {
        (HasStarted, wantedWave) = (false, null);
        foreach (var queue in wavesQueues)
            queue.Dispose();
        wavesQueues.Clear();
    }
}
