using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that heals the heroes when a room is cleared.</summary>
public class WarriorSquadBuff : SquadBuffBase
{
    int percentGroupHeal;
    string vfxOnUse = "";
    string heroVfx = "";

    public int PercentGroupHeal => percentGroupHeal;
    public string VfxHealGroup => vfxOnUse;
    /// <summary>The effect shown on each hero.</summary>
    public string HeroVfx => heroVfx;

    public override object[] GetAllParamsToLocalization => [percentGroupHeal];

    public static string[] VfxIds => DataHub.Instance.Vfx.Ids;

    public void SetRemoteData(int percentGroupHeal) => this.percentGroupHeal = percentGroupHeal;
}
