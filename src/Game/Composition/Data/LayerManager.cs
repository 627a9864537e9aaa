using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>The layers of the world, and which layer the projectiles of which shooter hit.</summary>
public static class LayerManager
{
    public const string Default = "Default", Enemy = "Enemy", MapObject = "MapObject", Player = "Player",
        Projectile = "Projectile", EnemyProjectile = "EnemyProjectile", HighObstacle = "HighObstacle", LowObstacle = "LowObstacle",
        CharacterMovement = "CharacterMovement", HeroMovement = "HeroMovement", EnemyRadius = "EnemyRadius",
        TargetPointConstraints = "TargetPointConstraints", NotReactOnPlayerPhysics = "NotReactToPlayerPhysics",
        MainColliderDeath = "MainColliderDeath", InvisibleWalls = "InvisibleWalls", EnemyDash = "EnemyDash";

    public static readonly int DefaultLayer = Layers.Number(Default);
    public static readonly int EnemyLayer = Layers.Number(Enemy);
    public static readonly int MapObjectLayer = Layers.Number(MapObject);
    public static readonly int PlayerLayer = Layers.Number(Player);
    public static readonly int ProjectileLayer = Layers.Number(Projectile);
    public static readonly int EnemyProjectileLayer = Layers.Number(EnemyProjectile);
    public static readonly int HighObstacleLayer = Layers.Number(HighObstacle);
    public static readonly int LowObstacleLayer = Layers.Number(LowObstacle);
    public static readonly int CharacterMovementLayer = Layers.Number(CharacterMovement);
    public static readonly int HeroMovementLayer = Layers.Number(HeroMovement);
    public static readonly int EnemyRadiusLayer = Layers.Number(EnemyRadius);
    public static readonly int TargetPointConstraintsLayer = Layers.Number(TargetPointConstraints);
    public static readonly int NotReactOnPlayerPhysicsLayer = Layers.Number(NotReactOnPlayerPhysics);
    public static readonly int MainColliderDeathLayer = Layers.Number(MainColliderDeath);
    public static readonly int InvisibleWallsLayer = Layers.Number(InvisibleWalls);
    public static readonly int EnemyDashLayer = Layers.Number(EnemyDash);

    /// <summary>Returns the layer that is hit by projectiles fired from this layer.</summary>
    public static int GetProjectileTargetLayer(int shooterLayer) =>
        shooterLayer == EnemyLayer || shooterLayer == NotReactOnPlayerPhysicsLayer ? PlayerLayer
        : shooterLayer == PlayerLayer ? EnemyLayer
        : ProjectileLayer;

    /// <summary>Returns the number of the layer that is hit by projectiles fired from a layer, which is given as a mask.</summary>
    public static int GetProjectileTargetLayerByMask(int shooterLayer) =>
        shooterLayer == Layers.Mask(EnemyLayer) ? PlayerLayer
        : shooterLayer == Layers.Mask(PlayerLayer) ? EnemyLayer
        : ProjectileLayer;

    /// <summary>Whether this is a layer of heroes or enemies, including dead ones.</summary>
    public static bool IsPlayerOrEnemy(int sourceLayer) =>
        sourceLayer == PlayerLayer || sourceLayer == EnemyLayer || sourceLayer == NotReactOnPlayerPhysicsLayer || sourceLayer == MainColliderDeathLayer;

    /// <summary>Whether objects on this layer aren't moved to `NotReactOnPlayerPhysics` when their character dies.</summary>
    public static bool IsLayerImmutable(int sourceLayer) => sourceLayer == ProjectileLayer;
}
