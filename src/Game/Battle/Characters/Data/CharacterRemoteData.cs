using Brakkel.Composition;

namespace Brakkel.Battle.Characters;

/// A hero's row in the balance table.
public class CharacterRemoteData : DataAssetBaseData<string>
{
    [TableValue("Hp")] public int hp;
    [TableValue("Damage", "Atk")] public int atk;
    [TableValue("AttackSpeed", "Atk Speed")] public float atkSpeed;
    [TableValue("MovementSpeed", "Movement Speed")] public float movementSpeed;
    [TableValue("AimRadius", "Atk Radius")] public float atkRadius;
    [TableValue("ProjectileDistance")] public float bulletRange;
    [TableValue("Projectile Speed")] public float bulletSpeed;
}
