namespace Brakkel.Battle.Effects;

/// Hits slow enemies down.
public class IceWizardSquadBuff : SquadBuffBase
{
    int percentageToApplyBuff;
    IceFreezeBuff iceFreezeBuff = new();

    public int PercentageToApplyBuff => percentageToApplyBuff;
    public IceFreezeBuff IceFreezeBuff => iceFreezeBuff;

    public override object[] GetAllParamsToLocalization => [percentageToApplyBuff];

    public void SetRemoteData(int percentageToApplyBuff, int slowdownPercentage, float lifeTime)
    {
        this.percentageToApplyBuff = percentageToApplyBuff;
        iceFreezeBuff.SetParameters(slowdownPercentage, lifeTime);
    }
}
