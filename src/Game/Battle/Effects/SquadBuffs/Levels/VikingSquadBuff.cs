using Brakkel.Battle.Combat;

namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that gives hits a chance to call down a meteor.</summary>
public class VikingSquadBuff : SquadBuffBase
{
    int percentToLaunchMeteor;
    ProjectileSpell projectileSpell = new();

    public int PercentToLaunchMeteor => percentToLaunchMeteor;
    public ProjectileSpell ProjectileSpell => projectileSpell;

    public override object[] GetAllParamsToLocalization => [percentToLaunchMeteor];

    public void SetRemoteData(int percentToLaunchMeteor, int projectileDamage)
    {
        this.percentToLaunchMeteor = percentToLaunchMeteor;
        projectileSpell.SetParameters(projectileDamage);
    }
}
