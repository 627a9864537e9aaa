using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>The enemies of a room, as queues of waves that run at the same time.</summary>
public class SpawnerData : DataAsset
{
    public WavesQueueInfo[] WavesQueues = [];
}
