namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that gives hits a chance to slow down enemies.</summary>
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
