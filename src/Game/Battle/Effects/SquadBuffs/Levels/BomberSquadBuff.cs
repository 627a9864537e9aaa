namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that gives hits a chance to set enemies on fire.</summary>
public class BomberSquadBuff : SquadBuffBase
{
    int percentToFire;
    DamageOverTimeBuff damageOverTimeBuff = new();

    public int PercentToFire => percentToFire;
    public DamageOverTimeBuff DamageOverTimeBuff => damageOverTimeBuff;

    public override object[] GetAllParamsToLocalization => [percentToFire];

    public void SetRemoteData(int percentToFire, float lifetime, float updateTime, float attackCoefficient)
    {
        this.percentToFire = percentToFire;
        damageOverTimeBuff.SetData(lifetime, updateTime, attackCoefficient);
    }
}
