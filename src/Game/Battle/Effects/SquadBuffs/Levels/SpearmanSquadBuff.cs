namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that increases the heroes' attack.</summary>
public class SpearmanSquadBuff : SquadBuffBase
{
    int increaseAttackPowerPercentage;

    public int IncreaseAttackPowerPercentage => increaseAttackPowerPercentage;

    public override object[] GetAllParamsToLocalization => [increaseAttackPowerPercentage];

    public void SetRemoteData(int increaseAttackPowerPercentage) =>
        this.increaseAttackPowerPercentage = increaseAttackPowerPercentage;
}
