using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>Shoots one projectile at the enemy.</summary>
public class BaseShootAttackSkill : IAttackSkill
{
    protected string projectileType = "";
    protected float bulletSpeed;
    protected float bulletRange;
    protected Curve animationCurve = new();
    protected Curve bulletSpeedCurve = new();
    protected List<BulletPierceTargetType> pierceableTypes = [];

    protected ICharacterManager characterManager = null!;
    /// <summary>The data of the latest attack.</summary>
    protected AttackData attackData;

    public string Id => "BaseShootAttackSkill";
    public bool CanRicochet { get; set; }
    public bool CanGoThrough { get; set; }
    public bool CanBeUsedWithoutTarget { get; private set; }
    public bool ShouldGroupAttack { get; private set; }

    public static string[] AllBulletsTypes => RangeAttackSkill.AllBulletsTypes;

    /// <summary>Returns a copy in which CanRicochet and the other switches are off, because they don't belong to the settings.</summary>
    public virtual IAttackSkill Copy()
    {
        var copy = (BaseShootAttackSkill)MemberwiseClone();
        (copy.CanRicochet, copy.CanGoThrough, copy.CanBeUsedWithoutTarget, copy.ShouldGroupAttack) = (false, false, false, false);
        return copy;
    }

    public void Initialize(CharacterInfo? characterInfo, ICharacterManager sender) => characterManager = sender;

    public void Dispose() { }

    public void TryAttack(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName)
    {
        attackData = new() { Enemy = enemyCharacterManager, StartPosition = myPosition, Layer = layer, Damage = damage, IsCritical = isCritical };
        Shoot();
    }

    public void TryAttackInGroup(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName,
        List<ICharacterManager> group) => TryAttack(enemyCharacterManager, myPosition, targetPosition, damage, isCritical, layer, destroyVfxName);

    protected virtual void Shoot()
    {
        if (WayToEnemy() is { } way)
            ShootBullet(way);
    }

    /// <summary>Returns the direction to the enemy, or null when the enemy no longer exists.</summary>
    protected Vector3? WayToEnemy() => HasEnemy ? (attackData.Enemy!.Root.Transform.Position - attackData.StartPosition).Normalized() : null;

    bool HasEnemy => attackData.Enemy is { } enemy && enemy.Exists() && enemy.Root.Exists();

    protected void ShootBullet(Vector3 direction)
    {
        if (!HasEnemy || ServicesHub.Instance.LevelService.ActiveLevelController is not { } level
            || ServicesHub.Instance.AssetServices.Bullet.GetBullet(projectileType, level.LevelChildContainer) is not { } projectile)
            return;
        var (enemy, start) = (attackData.Enemy!, attackData.StartPosition);
        var aim = enemy.Root.Transform.Position;
        projectile.Transform.SetPositionAndRotation(start, Angles.Look(direction));
        var behaviour = projectile.GetComponent<IBulletBehaviour>()!;
        behaviour.Initialize(characterManager, enemy, attackData.Layer, projectile.GetComponent<BulletData>()!.ProjectileDestroyVfx, bulletSpeed,
            Vector3.Distance(start, aim), bulletRange, bulletSpeedCurve, CanRicochet, CanGoThrough, null);
        behaviour.SetStats(direction, animationCurve, aimAtRange: true, aimAtPlayer: false, attackData.Damage, attackData.IsCritical, pierceableTypes, aim, isDodged: false);
    }

    public struct AttackData
    {
        public ICharacterManager? Enemy;
        public Vector3 StartPosition;
        public int Layer;
        public int Damage;
        public bool IsCritical;
    }
}
