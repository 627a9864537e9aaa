using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// <summary>Groups of enemies that appear together, and the conditions that start the next wave.</summary>
public class SpawnWave
{
    public List<MobSpawn> mobSpawns = [];
    /// <summary>The distance in tiles that scattered enemies keep from each other, and groups from the centres of previous groups.</summary>
    public int minDistanceBetweenSpawns = 3;
    public bool enablePercent = true;
    [Chance(100)] public int percentToStartNextWave = 100;
    public bool enableTime;
    public float timeToStartNextWave;
    /// <summary>Whether the wave only starts when it is requested.</summary>
    public bool startByEvent;
    /// <summary>How many times the wave is repeated after the first time.</summary>
    public int repeatTimes;

    public int GetTotalMobsCount() => mobSpawns.Sum(m => m.count);
}
