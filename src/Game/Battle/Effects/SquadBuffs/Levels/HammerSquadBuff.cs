namespace Brakkel.Battle.Effects;

/// Heroes take less damage.
public class HammerSquadBuff : SquadBuffBase
{
    float percentReductionsInputAttack;

    public float PercentReductionsInputAttack => percentReductionsInputAttack;

    public override object[] GetAllParamsToLocalization => [percentReductionsInputAttack];

    public void SetRemoteData(float percentReductionsInputAttack) =>
        this.percentReductionsInputAttack = percentReductionsInputAttack;
}
