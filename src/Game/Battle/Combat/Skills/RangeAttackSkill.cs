using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Modules.General;

namespace Brakkel.Battle.Combat;

/// <summary>Shoots one or more projectiles, at once or one after another, in a fan towards the aim point or in a full circle.</summary>
public sealed class RangeAttackSkill : IAttackSkill
{
    static readonly List<BulletPierceTargetType> nothing = [];

    string projectileType = "";
    float distanceFromBorder;
    int projectilesCount;
    PartitionType partitionType;
    int shootAngle;
    bool randomizeDirectionInRange;
    float betweenShotsDelay;
    Curve animationCurve = new();
    bool aimAtRange;
    bool aimAtPlayer;
    bool bulletSpeedSpread;
    float speedSpreadPower;
    bool bulletRangeSpread;
    float rangeSpreadPower;
    float bulletSpeed;
    float bulletRange;
    Curve bulletSpeedCurve = new();
    bool canRicochet;
    bool canGoThrough;
    List<BulletPierceTargetType>? pierceableTypes;
    bool shouldRicochet;

    ICharacterManager characterManager = null!;
    /// <summary>Null while the skill has no owner.</summary>
    CharacterEvents? characterEvents;
    /// <summary>The aim point of the latest attack. Delayed projectiles of an earlier attack aim there, too.</summary>
    Vector3 targetPosition;
    /// <summary>The angle between neighbouring projectiles, as a share of the whole angle.</summary>
    float singleAngle;

    /// <summary>The angle of the fan in degrees.</summary>
    public int ShootAngle { get => shootAngle; set => shootAngle = value; }
    /// <summary>Whether the projectiles fly in random directions within the fan instead of being evenly spaced.</summary>
    public bool RandomizeDirectionInRange { get => randomizeDirectionInRange; set => randomizeDirectionInRange = value; }
    public float BulletSpeed { get => bulletSpeed; set => bulletSpeed = value; }
    public float BulletRange { get => bulletRange; set => bulletRange = value; }
    /// <summary>The aim point keeps at least twice this distance from the edge of the room. If negative, it may lie outside by as much.</summary>
    public float DistanceFromBorder => distanceFromBorder;
    public int ProjectilesCount => projectilesCount;
    public float BetweenShotsDelay => betweenShotsDelay;
    public Curve AnimationCurve => animationCurve;
    public List<BulletPierceTargetType>? PierceableTypes => pierceableTypes;

    public string Id => "RangeAttackSkill";
    public bool CanRicochet { get => canRicochet; set => canRicochet = value; }
    public bool CanGoThrough { get => canGoThrough; set => canGoThrough = value; }
    public bool CanBeUsedWithoutTarget => false;
    public bool ShouldGroupAttack => false;

    public static string[] AllBulletsTypes => DataHub.Instance.Bullets.BulletTypes;

    public IAttackSkill Copy() => (RangeAttackSkill)MemberwiseClone();

    public void Initialize(CharacterInfo? characterInfo, ICharacterManager sender)
    {
        Dispose();
        (characterManager, characterEvents) = (sender, ServicesHub.Instance.EventsService.CharacterEvents);
        characterEvents.OnMovementStateChanged += CharacterEvents_OnMovementStateChanged;
    }

    public void Dispose()
    {
        if (characterEvents is null)
            return;
        characterEvents.OnMovementStateChanged -= CharacterEvents_OnMovementStateChanged;
        characterEvents = null;
        CancelShots();
    }

    /// <summary>Cancels the remaining shots of an attack when the shooter starts to move.</summary>
    void CharacterEvents_OnMovementStateChanged(object sender, bool moving)
    {
        if (sender == characterManager && moving)
            CancelShots();
    }

    void CancelShots() => Scheduler.InstanceIfExist?.UnscheduleAllMethodForTarget(this);

    public void TryAttack(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName)
    {
        singleAngle = 1f / (projectilesCount - 1);
        if (partitionType == PartitionType.Circle)
            (shootAngle, singleAngle) = (360, 1f / projectilesCount);
        var direction = (targetPosition - myPosition).Normalized();
        this.targetPosition = targetPosition;
        float distanceToTarget = Vector3.Distance(myPosition.Flat(), targetPosition.Flat()) * Spread(bulletRangeSpread, rangeSpreadPower);
        var start = direction.Turned(shootAngle * -0.5f);
        var shot = new Shot(enemyCharacterManager, myPosition, distanceToTarget, damage, isCritical, layer, destroyVfxName);
        if (projectilesCount == 1)
        {
            CreateProjectile(shot, randomizeDirectionInRange ? start.Turned(Luck.Range(0, shootAngle)) : direction);
            return;
        }
        for (int i = 0; i < projectilesCount; i++)
        {
            var way = start.Turned(randomizeDirectionInRange ? Luck.Range(0, shootAngle) : singleAngle * i * shootAngle);
            if (Numbers.Approximately(betweenShotsDelay, 0))
                CreateProjectile(shot, way);
            else
                ShootLater(shot, way, betweenShotsDelay * i);
        }
    }

    void ShootLater(Shot shot, Vector3 way, float delay) => Scheduler.Instance.CallMethodWithDelay(this, () => CreateProjectile(shot, way), delay);

    public void TryAttackInGroup(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName,
        List<ICharacterManager> group) => throw new NotImplementedException();

    void CreateProjectile(in Shot shot, Vector3 direction)
    {
        if (ServicesHub.Instance.LevelService.ActiveLevelController is not { } level
            || ServicesHub.Instance.AssetServices.Bullet.GetBullet(projectileType, level.LevelChildContainer) is not { } projectile)
            return;
        float speed = bulletSpeed * Spread(bulletSpeedSpread, speedSpreadPower), range = bulletRange * Spread(bulletRangeSpread, rangeSpreadPower);
        projectile.Transform.SetPositionAndRotation(shot.Origin, Angles.Look(direction));
        var behaviour = GetBulletBehaviour(projectile);
        bool isDodged = characterManager.AttackController.IsAttackDodged();
        behaviour.Initialize(characterManager, shot.Enemy, shot.Layer, shot.DestroyVfxName, speed, shot.DistanceToTarget, range, bulletSpeedCurve, canRicochet, canGoThrough, null);
        behaviour.SetStats(direction, animationCurve, aimAtRange, aimAtPlayer, shot.Damage, shot.IsCritical, pierceableTypes ?? nothing, targetPosition, isDodged);
    }

    static float Spread(bool isOn, float power) => isOn ? Luck.Range(1 - power, 1 + power) : 1;

    /// <summary>Returns the behaviour of a projectile. Adds one that fits its type when it has none.</summary>
    public static IBulletBehaviour GetBulletBehaviour(SceneObject projectile)
    {
        var behaviour = projectile.GetComponent<IBulletBehaviour>() ?? CreateBulletBehaviour(projectile.GetComponent<BulletData>()!, projectile);
        behaviour.Component.IsOn = true;
        return behaviour;
    }

    static IBulletBehaviour CreateBulletBehaviour(BulletData data, SceneObject projectile) => data.BulletType switch
    {
        EBulletType.Bullet or EBulletType.Arrow => projectile.AddComponent<BulletFlyBehaviour>(),
        EBulletType.Grenade => projectile.AddComponent<BulletGrenadeBehaviour>(),
        EBulletType.Axe => projectile.AddComponent<BulletAxeBehaviour>(),
        EBulletType.Spear => projectile.AddComponent<BulletSpearBehaviour>(),
        _ => throw new ArgumentOutOfRangeException(nameof(data), data.BulletType, "No behaviour can be added for it."),
    };

    /// <summary>The data that all projectiles of an attack share.</summary>
    readonly record struct Shot(ICharacterManager? Enemy, Vector3 Origin, float DistanceToTarget, int Damage, bool IsCritical, int Layer, string DestroyVfxName);

    public enum PartitionType { Range, Circle }
}
