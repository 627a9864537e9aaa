namespace Brakkel.Battle.Effects;

/// Heroes attack faster.
public class ShamanSquadBuff : SquadBuffBase
{
    int increaseAttackSpeedSquadPercent;

    public int IncreaseAttackSpeedSquadPercent => increaseAttackSpeedSquadPercent;

    public override object[] GetAllParamsToLocalization => [increaseAttackSpeedSquadPercent];

    public void SetRemoteData(int increaseAttackSpeedSquadPercent) =>
        this.increaseAttackSpeedSquadPercent = increaseAttackSpeedSquadPercent;
}
