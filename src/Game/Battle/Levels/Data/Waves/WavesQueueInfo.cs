namespace Brakkel.Battle.Levels;

public class WavesQueueInfo
{
    public SpawnWave[] SpawnWaves = [];
}
