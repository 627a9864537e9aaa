namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that makes heroes attack faster when they touch a zone, which may appear when an enemy dies.</summary>
public class TreantSquadBuff : SquadBuffBase
{
    float probabilityApplyEffect;
    int increaseAttackSpeedPercentage;
    float minZoneSpawnDistance;
    float maxZoneSpawnDistance;
    float lifeTime;
    SquadBuffAttackSpeedZone? buffAttackSpeedZone;
    IBuff? buff;

    public float ProbabilityApplyEffect => probabilityApplyEffect;
    public int IncreaseAttackSpeedPercentage => increaseAttackSpeedPercentage;
    /// <summary>The smallest distance from the squad's centre, along each axis.</summary>
    public float MinZoneSpawnDistance => minZoneSpawnDistance;
    public float MaxZoneSpawnDistance => maxZoneSpawnDistance;
    /// <summary>The seconds until the zone disappears.</summary>
    public float LifeTime => lifeTime;
    public SquadBuffAttackSpeedZone? BuffAttackSpeedZone => buffAttackSpeedZone;
    /// <summary>The buff that every hero receives when a hero touches the zone.</summary>
    public IBuff? Buff => buff;

    public override object[] GetAllParamsToLocalization => [probabilityApplyEffect];

    public void SetRemoteData(float probabilityApplyEffect, int increaseAttackSpeedPercentage, float minZoneSpawnDistance, float maxZoneSpawnDistance, float lifeTime)
    {
        (this.probabilityApplyEffect, this.increaseAttackSpeedPercentage) = (probabilityApplyEffect, increaseAttackSpeedPercentage);
        (this.minZoneSpawnDistance, this.maxZoneSpawnDistance, this.lifeTime) = (minZoneSpawnDistance, maxZoneSpawnDistance, lifeTime);
    }
}
