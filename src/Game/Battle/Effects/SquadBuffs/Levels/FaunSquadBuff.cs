namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that gives heroes a chance to dodge shots.</summary>
public class FaunSquadBuff : SquadBuffBase
{
    float percentDodgeAttack;

    public float PercentDodgeAttack => percentDodgeAttack;

    public override object[] GetAllParamsToLocalization => [percentDodgeAttack];

    public void SetRemoteData(float chanceToApplyBuff) => percentDodgeAttack = chanceToApplyBuff;
}
