namespace Brakkel.Battle.Effects;

/// Heroes dodge shots.
public class FaunSquadBuff : SquadBuffBase
{
    float percentDodgeAttack;

    public float PercentDodgeAttack => percentDodgeAttack;

    public override object[] GetAllParamsToLocalization => [percentDodgeAttack];

    public void SetRemoteData(float chanceToApplyBuff) => percentDodgeAttack = chanceToApplyBuff;
}
