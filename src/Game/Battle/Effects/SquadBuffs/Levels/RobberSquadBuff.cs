namespace Brakkel.Battle.Effects;

/// Huge enemies take more damage.
public class RobberSquadBuff : SquadBuffBase
{
    float damageCoefficient;

    /// So many per cent more.
    public float DamageCoefficient => damageCoefficient;

    public override object[] GetAllParamsToLocalization => [damageCoefficient];

    public void SetRemoteData(float damageCoefficient) => this.damageCoefficient = damageCoefficient;
}
