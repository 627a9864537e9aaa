using Brakkel.Battle.Characters;
using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// <summary>The damage, timing and effect of an obstacle.</summary>
public class ObstacleInfo
{
    public int damageAmount;
    /// <summary>The seconds between two hits.</summary>
    public float damageWaitTime;
    public float sleepTime = 1;
    public float attackTime = 1;
    public PushParameters pushParameters = new();
    public string attackVfxId = "";
    public bool canHitEnemy;

    public static string[] AllVfxIds => DataHub.Instance.Vfx.Ids;
}
