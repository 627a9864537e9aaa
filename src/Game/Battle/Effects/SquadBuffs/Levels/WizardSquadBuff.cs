namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that gives enemies a chance to drop twice the mana.</summary>
public class WizardSquadBuff : SquadBuffBase
{
    int percentTake2xManna;

    public int PercentTake2XManna => percentTake2xManna;

    public override object[] GetAllParamsToLocalization => [percentTake2xManna];

    public void SetRemoteData(int percentTake2xManna) => this.percentTake2xManna = percentTake2xManna;
}
