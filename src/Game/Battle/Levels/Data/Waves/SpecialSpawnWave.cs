namespace Brakkel.Battle.Levels;

public class SpecialSpawnWave
{
    public SpecialObjectType objectType;
    public bool keepDistance;
    public int minDistance = 5;
    public int minDistanceToHero = 5;
    public int maxDistanceToHero = 100;
    public int spawnCount;
    public float timeToStartNextWave;
    public int repeatTimes;
}
