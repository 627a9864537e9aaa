using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that lets a snowstorm rage around the squad at regular intervals.</summary>
public class FrostFoxSquadBuff : SquadBuffBase
{
    float lifeTime;
    float activateInterval;
    SnowstormController? snowstormController;
    float radiusScalerCoefficient;
    bool needApplyDmg;
    float coefficientApplyDmg;
    string damageFromHero = "";

    /// <summary>The duration of a storm, in seconds.</summary>
    public float LifeTime => lifeTime;
    /// <summary>The seconds without a storm before each storm.</summary>
    public float ActivateInterval => activateInterval;
    public SnowstormController? SnowstormController => snowstormController;
    /// <summary>The storm's size in relation to the squad's radius.</summary>
    public float RadiusScalerCoefficient => radiusScalerCoefficient;
    public bool NeedApplyDmg => needApplyDmg;
    /// <summary>The storm's damage in relation to the attack of the hero <see cref="DamageFromHero"/>.</summary>
    public float CoefficientApplyDmg => coefficientApplyDmg;
    /// <summary>The id of the hero whose attack determines the storm's damage.</summary>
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
