using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>The settings of an attack straight ahead. If it has an indicator, an arrow on the floor shows its path beforehand.</summary>
public class BtStateDirectionalAttack : DataAsset
{
    float chargeTimeSeconds = 0.75f;
    float distance = 5;
    float delayBeforeAttackAfterChargeTimeSeconds = 0.75f;
    string indicatorVFX = "";

    public float ChargeTimeSeconds => chargeTimeSeconds;
    public float Distance => distance;
    public float DelayBeforeAttackAfterChargeTimeSeconds => delayBeforeAttackAfterChargeTimeSeconds;
    public string IndicatorVFX => indicatorVFX;

    public bool HasIndicator => indicatorVFX is not ("" or "None");

    public static string[] AllVfxIds => ["None", .. DataHub.Instance.Vfx.Ids];
}
