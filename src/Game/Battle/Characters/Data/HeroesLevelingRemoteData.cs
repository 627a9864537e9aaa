using Brakkel.Composition;

namespace Brakkel.Battle.Characters;

/// <summary>A row of the levelling table: one card level of one rarity.</summary>
public class HeroesLevelingRemoteData : DataAssetBaseData<string>
{
    [TableValue("Level"), AtLeast(1)] public int level;
    [TableValue("HP Multiplier"), AtLeast(0.01f)] public float hpMultiplier;
    [TableValue("Damage Multiplier"), AtLeast(0)] public float damageMultiplier;
    [TableValue("Power"), AtLeast(0)] public int power;
    [TableValue("Shards Cost"), AtLeast(0)] public int shardsCost;
    [TableValue("Soft Cost"), AtLeast(0)] public int softCost;
}
