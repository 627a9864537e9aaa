using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// Groups of enemies that come together, and what starts the next wave.
public class SpawnWave
{
    public List<MobSpawn> mobSpawns = [];
    /// In cells.
    public int minDistanceBetweenSpawns = 3;
    public bool enablePercent = true;
    [Chance(100)] public int percentToStartNextWave = 100;
    public bool enableTime;
    public float timeToStartNextWave;
    /// It waits to be asked for.
    public bool startByEvent;
    /// Beyond the first time.
    public int repeatTimes;

    public int GetTotalMobsCount() => mobSpawns.Sum(m => m.count);
}
