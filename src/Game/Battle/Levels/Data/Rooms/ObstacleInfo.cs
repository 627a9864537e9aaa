using Brakkel.Battle.Characters;
using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// How an obstacle hurts.
public class ObstacleInfo
{
    public int damageAmount;
    /// Seconds between two hits.
    public float damageWaitTime;
    public float sleepTime = 1;
    public float attackTime = 1;
    public PushParameters pushParameters = new();
    public string attackVfxId = "";
    public bool canHitEnemy;

    public static string[] AllVfxIds => DataHub.Instance.Vfx.Ids;
}
