using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

/// A snowstorm rages around the squad from time to time.
public class FrostFoxSquadBuff : SquadBuffBase
{
    float lifeTime;
    float activateInterval;
    SnowstormController? snowstormController;
    float radiusScalerCoefficient;
    bool needApplyDmg;
    float coefficientApplyDmg;
    string damageFromHero = "";

    /// Seconds that a storm lasts.
    public float LifeTime => lifeTime;
    /// Seconds of calm before each.
    public float ActivateInterval => activateInterval;
    public SnowstormController? SnowstormController => snowstormController;
    /// Times the squad's radius.
    public float RadiusScalerCoefficient => radiusScalerCoefficient;
    public bool NeedApplyDmg => needApplyDmg;
    /// Times the attack of one hero.
    public float CoefficientApplyDmg => coefficientApplyDmg;
    /// That hero.
    public string DamageFromHero => damageFromHero;

    public override object[] GetAllParamsToLocalization => [lifeTime];
    public override string AmountKey => "squadBuff_seconds";

    public static string[] CardsIds => DataHub.Instance.Heroes.AllIds;

    public void SetRemoteData(float remoteLifeTime, float timeInterval, float radiusScaler, float remoteCoefficientApplyDmg)
    {
        (lifeTime, activateInterval, radiusScalerCoefficient) = (remoteLifeTime, timeInterval, radiusScaler);
        (coefficientApplyDmg, needApplyDmg) = (remoteCoefficientApplyDmg, remoteCoefficientApplyDmg > 0);
    }
}
