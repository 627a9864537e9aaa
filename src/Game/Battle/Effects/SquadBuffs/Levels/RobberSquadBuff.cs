namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that increases the damage huge enemies take.</summary>
public class RobberSquadBuff : SquadBuffBase
{
    float damageCoefficient;

    /// <summary>The additional damage in per cent.</summary>
    public float DamageCoefficient => damageCoefficient;

    public override object[] GetAllParamsToLocalization => [damageCoefficient];

    public void SetRemoteData(float damageCoefficient) => this.damageCoefficient = damageCoefficient;
}
