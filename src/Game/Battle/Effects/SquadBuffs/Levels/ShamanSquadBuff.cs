namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that increases the heroes' attack speed.</summary>
public class ShamanSquadBuff : SquadBuffBase
{
    int increaseAttackSpeedSquadPercent;

    public int IncreaseAttackSpeedSquadPercent => increaseAttackSpeedSquadPercent;

    public override object[] GetAllParamsToLocalization => [increaseAttackSpeedSquadPercent];

    public void SetRemoteData(int increaseAttackSpeedSquadPercent) =>
        this.increaseAttackSpeedSquadPercent = increaseAttackSpeedSquadPercent;
}
