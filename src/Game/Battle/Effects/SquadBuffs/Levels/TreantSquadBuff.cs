namespace Brakkel.Battle.Effects;

/// Where an enemy dies, something may sprout that makes heroes attack faster.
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
    /// From the squad's middle, along each axis.
    public float MinZoneSpawnDistance => minZoneSpawnDistance;
    public float MaxZoneSpawnDistance => maxZoneSpawnDistance;
    /// Of the zone, in seconds.
    public float LifeTime => lifeTime;
    public SquadBuffAttackSpeedZone? BuffAttackSpeedZone => buffAttackSpeedZone;
    /// What touching it gives to every hero.
    public IBuff? Buff => buff;

    public override object[] GetAllParamsToLocalization => [probabilityApplyEffect];

    public void SetRemoteData(float probabilityApplyEffect, int increaseAttackSpeedPercentage, float minZoneSpawnDistance, float maxZoneSpawnDistance, float lifeTime)
    {
        (this.probabilityApplyEffect, this.increaseAttackSpeedPercentage) = (probabilityApplyEffect, increaseAttackSpeedPercentage);
        (this.minZoneSpawnDistance, this.maxZoneSpawnDistance, this.lifeTime) = (minZoneSpawnDistance, maxZoneSpawnDistance, lifeTime);
    }
}
