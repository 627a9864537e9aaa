using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

/// Heroes are healed when a room is cleared.
public class WarriorSquadBuff : SquadBuffBase
{
    int percentGroupHeal;
    string vfxOnUse = "";
    string heroVfx = "";

    public int PercentGroupHeal => percentGroupHeal;
    public string VfxHealGroup => vfxOnUse;
    /// On each hero.
    public string HeroVfx => heroVfx;

    public override object[] GetAllParamsToLocalization => [percentGroupHeal];

    public static string[] VfxIds => DataHub.Instance.Vfx.Ids;

    public void SetRemoteData(int percentGroupHeal) => this.percentGroupHeal = percentGroupHeal;
}
