namespace Brakkel.Battle.Effects;

/// Hits set enemies on fire.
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
