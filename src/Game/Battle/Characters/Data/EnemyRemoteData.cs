using Brakkel.Composition;

namespace Brakkel.Battle.Characters;

/// An enemy's row in the balance table.
public class EnemyRemoteData : DataAssetBaseData<string>
{
    [TableValue("Hp")] public int hp;
    [TableValue("Damage", "Atk")] public int atk;
    [TableValue("AttackSpeed", "Atk Speed")] public float atkSpeed;
    [TableValue("MovementSpeed", "Movement Speed")] public float movementSpeed;
    [TableValue("OverkillHP")] public int overkillHp;
    [TableValue("ManaCount")] public int manaCount;
    [TableValue("Overkill mana count")] public int overkillManaCount;
    [TableValue("Failed overkill mana count")] public int failedOverkillManaCount;
    [TableValue("ManaProbability")] public float manaProbability;
    [TableValue("Faction")] public string faction = "";
}
