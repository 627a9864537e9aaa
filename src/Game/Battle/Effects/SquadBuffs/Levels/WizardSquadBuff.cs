namespace Brakkel.Battle.Effects;

/// Enemies may drop twice the mana.
public class WizardSquadBuff : SquadBuffBase
{
    int percentTake2xManna;

    public int PercentTake2XManna => percentTake2xManna;

    public override object[] GetAllParamsToLocalization => [percentTake2xManna];

    public void SetRemoteData(int percentTake2xManna) => this.percentTake2xManna = percentTake2xManna;
}
