using Brakkel.Composition;

namespace Brakkel.Battle.Characters;

/// <summary>A hero's row in the balance table.</summary>
public class CharacterRemoteData : DataAssetBaseData<string>
{
    [TableValue("Hp"), AtLeast(1)] public int hp;
    [TableValue("Damage", "Atk"), AtLeast(0)] public int atk;
    [TableValue("AttackSpeed", "Atk Speed"), AtLeast(0)] public float atkSpeed;
    [TableValue("MovementSpeed", "Movement Speed"), AtLeast(0)] public float movementSpeed;
    [TableValue("AimRadius", "Atk Radius"), AtLeast(0)] public float atkRadius;
    [TableValue("ProjectileDistance"), AtLeast(0)] public float bulletRange;
    [TableValue("Projectile Speed"), AtLeast(0)] public float bulletSpeed;
}
