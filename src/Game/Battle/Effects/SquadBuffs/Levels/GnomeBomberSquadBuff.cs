namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that places bombs around the squad.</summary>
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
        /// <summary>The seconds between two bombs of the same hero.</summary>
        public float SpawnRate;
        /// <summary>The largest distance between a new bomb and the edge of the squad.</summary>
        public float SpawnDistance;
        public float EffectRadius;
        /// <summary>The seconds from placing a bomb to its explosion.</summary>
        public float CountdownTime;
    }
}
