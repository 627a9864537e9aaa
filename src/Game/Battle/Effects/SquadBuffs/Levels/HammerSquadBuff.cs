namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that reduces the damage heroes take.</summary>
public class HammerSquadBuff : SquadBuffBase
{
    float percentReductionsInputAttack;

    public float PercentReductionsInputAttack => percentReductionsInputAttack;

    public override object[] GetAllParamsToLocalization => [percentReductionsInputAttack];

    public void SetRemoteData(float percentReductionsInputAttack) =>
        this.percentReductionsInputAttack = percentReductionsInputAttack;
}
