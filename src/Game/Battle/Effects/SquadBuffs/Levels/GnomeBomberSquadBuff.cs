namespace Brakkel.Battle.Effects;

/// Gnomes lay bombs around the squad.
public class GnomeBomberSquadBuff : SquadBuffBase
{
    BombData bombData = new();

    public BombData Data => bombData;

    public override object[] GetAllParamsToLocalization => [bombData.Damage];
    public override string AmountKey => "squadBuff_damage";

    public void SetRemoteData(BombData bombData) => this.bombData = bombData;

    public sealed class BombData
    {
        public int Damage;
        /// Seconds from bomb to bomb.
        public float SpawnRate;
        /// From the edge of the squad.
        public float SpawnDistance;
        public float EffectRadius;
        /// Seconds from its laying to its explosion.
        public float CountdownTime;
    }
}
