using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// The settings of one kind of projectile, on its template. Most belong to one behaviour only.
public sealed class BulletData : Component
{
    // Every projectile's.
    [Bound(Optional = true)] Transform? view;
    EBulletType bulletType = EBulletType.Bullet;
    PushParameters? pushParameters;
    float bulletRadius = 0.4f;
    float castDistanceMultiplier = 2;
    int maxWalls = 3;
    bool shouldClampYPos = true;
    string projectileDestroyVfx = "";
    Vector2 pierceDepth;
    bool canRicochetEnemies;
    int maxRicochetCount;
    float radiusRicochet = 5;
    float destroyDelaySeconds = 3;
    string flySoundName = "";
    string impactSoundName = "";
    bool dodgeable;

    // Thrown bombs.
    bool shouldCollideWithEnemies;
    bool shouldExplode;
    float hitDistance;
    bool debugHitDistance;
    bool shouldNowExplodeAtAimPoint;
    bool shouldSkipPushesAllies;
    float explodeTimer;
    string explodeVfx = "";
    string timerStartVfx = "";
    string placeIndicatorVfx = "";
    bool useLineRenderer;

    // What they leave on the ground.
    bool shouldCreateDamageZone;
    [Bound(Optional = true)] SceneObject? buffDamageZone;
    bool waitToCharacterMoved;
    float lifeTimeAfterMoving = 1;
    float damageZoneLifeTime;
    string createDamageZoneVfx = "";
    string damageZoneVfx = "";

    // Spears.
    bool shouldRotateWithDirection;
    int piercedPlaces = 2;
    int maxPiercedEnemies = 5;
    float pierceDelay = 0.25f;
    float pierceStartShift = 0.5f;
    float pierceShiftPerEnemie = 2;
    float pierceTime = 0.2f;
    float pushMultiplier = 0.2f;

    // What spins and sticks in at an angle: axes and needles.
    Vector3 rotateAxis = new(-1, 0.5f, 0);
    float speedRotate = 700;
    Vector2 penetrationOffsetX = new(-0.5f, 0.5f);
    Vector2 penetrationOffsetY = new(0, 0.5f);
    Vector2 penetrationOffsetZ = new(-0.8f, 0);
    Vector2 penetrationRndAngle = new(0, 30);
    string surfaceHitFx = "";
    Vector3 penetrationOffset;
    Vector3 penetrationDestroyOffset;

    /// The part that is seen, for those that spin it.
    public Transform? View => view;
    public EBulletType BulletType => bulletType;
    public PushParameters? PushParameters => pushParameters;
    /// How near it must come to hit.
    public float BulletRadius => bulletRadius;
    /// How far ahead it looks for what it will hit, in frames of its flight.
    public float CastDistanceMultiplier => castDistanceMultiplier;
    /// So many times it bounces off.
    public int MaxWalls => maxWalls;
    /// Flies level, whatever the height of its target.
    public bool ShouldClampYPos => shouldClampYPos;
    public string ProjectileDestroyVfx => projectileDestroyVfx;
    /// Least and most.
    public Vector2 PierceDepth => pierceDepth;
    public bool CanRicochetEnemies => canRicochetEnemies;
    public int MaxRicochetCount => maxRicochetCount;
    public float RadiusRicochet => radiusRicochet;
    /// How long what has hit stays to be seen. At 0 it stays until somebody else ends it.
    public float DestroyDelaySeconds => destroyDelaySeconds;
    public string FlySoundName => flySoundName;
    public string ImpactSoundName => impactSoundName;
    /// A shot that misses goes through its target.
    public bool Dodgeable => dodgeable;

    /// Some time after it has landed.
    public bool ShouldExplode => shouldExplode;
    /// The explosion's diameter.
    public float HitDistance => hitDistance;
    public bool ShouldNowExplodeAtAimPoint => shouldNowExplodeAtAimPoint;
    public bool ShouldSkipPushesAllies => shouldSkipPushesAllies;
    public float ExplodeTimer => explodeTimer;
    public string ExplodeVfx => explodeVfx;
    public string TimerStartVfx => timerStartVfx;
    public string PlaceIndicatorVfx => placeIndicatorVfx;
    public bool UseLineRenderer => useLineRenderer;

    public bool ShouldCreateDamageZone => shouldCreateDamageZone;
    /// The template of the zone.
    public SceneObject? BuffDamageZone => buffDamageZone;
    /// The zone lasts until its owner moves on, and a while longer.
    public bool WaitToCharacterMoved => waitToCharacterMoved;
    public float LifeTimeAfterMoving => lifeTimeAfterMoving;
    public float DamageZoneLifeTime => damageZoneLifeTime;
    public string CreateDamageZoneVfx => createDamageZoneVfx;
    public string DamageZoneVfx => damageZoneVfx;

    public int MaxPiercedEnemies => maxPiercedEnemies;
    public float PierceDelay => pierceDelay;
    /// How far behind the tip the first one hangs, and each further one behind the last.
    public float PierceStartShift => pierceStartShift;
    public float PierceShiftPerEnemie => pierceShiftPerEnemie;
    public float PierceTime => pierceTime;
    public float PushMultiplier => pushMultiplier;

    public Vector3 RotateAxis => rotateAxis;
    /// Degrees a second.
    public float SpeedRotate => speedRotate;
    public Vector2 PenetrationOffsetX => penetrationOffsetX;
    public Vector2 PenetrationOffsetY => penetrationOffsetY;
    public Vector2 PenetrationOffsetZ => penetrationOffsetZ;
    public Vector2 PenetrationRndAngle => penetrationRndAngle;
    public string SurfaceHitFx => surfaceHitFx;
    public Vector3 PenetrationOffset => penetrationOffset;
    public Vector3 PenetrationDestroyOffset => penetrationDestroyOffset;

    public static string[] Vfx => ["None", .. DataHub.Instance.Vfx.Ids];
}
