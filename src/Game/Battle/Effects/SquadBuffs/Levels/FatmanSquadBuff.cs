using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

/// Hurt squads hit harder.
public class FatmanSquadBuff : SquadBuffBase
{
    string vfxId = "";
    FatBuffData fatBuffData = new();

    public string VfxId => vfxId;
    public FatBuffData FatBuffData => fatBuffData;

    public override object[] GetAllParamsToLocalization => [fatBuffData.DamagePercent];

    public static string[] AllVfxIds => DataHub.Instance.Vfx.Ids;

    public void SetRemoteData(FatBuffData fatBuffData) => this.fatBuffData = fatBuffData;
}
