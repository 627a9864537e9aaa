using Brakkel.Composition;

namespace Brakkel.Battle.Characters;

/// <summary>An enemy's row in the balance table.</summary>
public class EnemyRemoteData : DataAssetBaseData<string>
{
    [TableValue("Hp"), AtLeast(1)] public int hp;
    [TableValue("Damage", "Atk"), AtLeast(0)] public int atk;
    [TableValue("AttackSpeed", "Atk Speed"), AtLeast(0)] public float atkSpeed;
    [TableValue("MovementSpeed", "Movement Speed"), AtLeast(0)] public float movementSpeed;
    [TableValue("OverkillHP"), AtLeast(0)] public int overkillHp;
    [TableValue("ManaCount"), AtLeast(0)] public int manaCount;
    [TableValue("Overkill mana count"), AtLeast(0)] public int overkillManaCount;
    [TableValue("Failed overkill mana count"), AtLeast(0)] public int failedOverkillManaCount;
    [TableValue("ManaProbability"), Chance] public float manaProbability;
    [TableValue("Faction"), Names(Named.Faction)] public string faction = "";
}
