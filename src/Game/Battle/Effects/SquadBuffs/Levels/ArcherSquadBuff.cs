using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that gives heroes a chance to attack faster.</summary>
public class ArcherSquadBuff : SquadBuffBase
{
    float probabilityPercentage;
    float speedMultiplier;
    string doubleAttackVfx = "";

    public float ProbabilityPercentage => probabilityPercentage;
    public float SpeedMultiplier => speedMultiplier;
    public string DoubleAttackVfx => doubleAttackVfx;

    public override object[] GetAllParamsToLocalization => [probabilityPercentage];

    public static string[] VfxIds => DataHub.Instance.Vfx.Ids;

    public void SetRemoteData(float probabilityPercentage, float speedMultiplier) =>
        (this.probabilityPercentage, this.speedMultiplier) = (probabilityPercentage, speedMultiplier);
}
