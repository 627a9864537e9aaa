using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that lets orbs circle around the squad.</summary>
public class WitchSquadBuff : SquadBuffBase
{
    SceneObject? orbTemplate;
    string hitVfx = "";
    OrbsData orbsData = new();

    public SceneObject? OrbTemplate => orbTemplate;
    public string HitVfx => hitVfx;
    public OrbsData OrbsData => orbsData;

    public override object[] GetAllParamsToLocalization => [orbsData.Damage];

    public static string[] AllVfxIds => DataHub.Instance.Vfx.Ids;

    public void SetRemoteData(OrbsData orbsData) => this.orbsData = orbsData;
}
