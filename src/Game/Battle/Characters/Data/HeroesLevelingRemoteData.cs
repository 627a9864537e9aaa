using Brakkel.Composition;

namespace Brakkel.Battle.Characters;

/// One card level of a rarity.
public class HeroesLevelingRemoteData : DataAssetBaseData<string>
{
    [TableValue("Level")] public int level;
    [TableValue("HP Multiplier")] public float hpMultiplier;
    [TableValue("Damage Multiplier")] public float damageMultiplier;
    [TableValue("Power")] public int power;
    [TableValue("Shards Cost")] public int shardsCost;
    [TableValue("Soft Cost")] public int softCost;
}
