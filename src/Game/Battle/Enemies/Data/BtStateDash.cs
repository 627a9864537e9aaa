using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>The settings of a charge. If it has an indicator, arrows on the floor show its path beforehand.</summary>
public class BtStateDash : DataAsset
{
    float distance = 10;
    float speedMove = 10;
    float chargeTimeSeconds = 0.75f;
    float delayBeforeDashAfterChargeTimeSeconds = 0.75f;
    bool shouldStopAtHeroCollide;
    bool shouldRotationToTarget;
    int healthPercentRicochetActivation;
    string indicatorVFX = "";
    string onDashStartVFX = "";
    string onStateStartRicochetVFX = "";
    float delayHideOnStateStartVfx;
    string preDashVfx = "";
    bool useCustomAttackOnHeroCollide;
    bool shouldCheckNavMeshOnSurface;
    IAttackSkill? attackSkill;
    string dashSound = "";

    public float Distance => distance;
    public float SpeedMove => speedMove;
    public float ChargeTimeSeconds => chargeTimeSeconds;
    public float DelayBeforeDashAfterChargeTimeSeconds => delayBeforeDashAfterChargeTimeSeconds;
    public bool ShouldStopAtHeroCollide => shouldStopAtHeroCollide;
    public bool ShouldRotationToTarget => shouldRotationToTarget;
    public int HealthPercentRicochetActivation => healthPercentRicochetActivation;
    public string IndicatorVFX => indicatorVFX;
    public string OnStateStartVFX => onDashStartVFX;
    public string OnStateStartRicochetVFX => onStateStartRicochetVFX;
    public float DelayHideOnStateStartVfx => delayHideOnStateStartVfx;
    public string PreDashVfx => preDashVfx;
    public bool UseCustomAttackOnHeroCollide => useCustomAttackOnHeroCollide;
    public bool ShouldCheckNavMeshOnSurface => shouldCheckNavMeshOnSurface;
    public IAttackSkill? AttackSkill => attackSkill;
    public string DashSound => dashSound;

    public bool HasIndicator => indicatorVFX is not ("" or "None");

    public static string[] AllVfxIds => ["None", .. DataHub.Instance.Vfx.Ids];
}
