using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Who comes in a room: queues of waves that run side by side.
public class SpawnerData : DataAsset
{
    public WavesQueueInfo[] WavesQueues = [];
}
