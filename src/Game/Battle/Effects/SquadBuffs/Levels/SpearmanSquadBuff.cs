namespace Brakkel.Battle.Effects;

/// Heroes hit harder.
public class SpearmanSquadBuff : SquadBuffBase
{
    int increaseAttackPowerPercentage;

    public int IncreaseAttackPowerPercentage => increaseAttackPowerPercentage;

    public override object[] GetAllParamsToLocalization => [increaseAttackPowerPercentage];

    public void SetRemoteData(int increaseAttackPowerPercentage) =>
        this.increaseAttackPowerPercentage = increaseAttackPowerPercentage;
}
