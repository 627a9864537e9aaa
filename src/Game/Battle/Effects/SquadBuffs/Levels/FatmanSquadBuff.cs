using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that increases the heroes' damage while the squad's health is low.</summary>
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
