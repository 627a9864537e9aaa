using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Effects;
using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Helpers;

namespace Brakkel.Battle.Combat;

/// Everything that is shot and thrown. It flies by itself, once a frame, and looks for what it hits on each piece of its way;
/// what a hit does stands in the other file of this class.
///
/// The way is told by the distance flown along the direction; a curve lifts it, stretched over the whole range.
/// Beyond the curve's last key the shot goes straight on as it was heading.
public partial class BulletFlyBehaviour : Component, IBulletBehaviour
{
    static readonly List<EffectPlayer> effects = [];
    static readonly List<RayHit> nearby = [];
    static readonly List<Collider> touched = [];

    // Its own for as long as the object lives.
    protected BulletData bulletData = null!;
    protected IEventsService eventService = null!;
    protected IVfxService vfxService = null!;
    List<Trail> trailRenderers = [];
    FigureRenderer? dissolveRenderer;
    FakeShadowController? shadow;
    int originalLayer;

    // Of one flight. Initialize and SetStats set them all.
    protected int damage;
    protected bool isCritical;
    protected float bulletSpeed, bulletRange;
    protected bool canGoThrough, canRicochetWalls;
    protected float currentDistance, distanceToTarget;
    protected Vector3 startPos, direction;
    protected bool aimAtRange, aimAtPlayer;
    protected Curve curve = new(), speedCurve = new();
    protected int currentLayer, layerMask;
    protected string destroyVfxName = "";
    protected List<ICharacterManager>? ignoreCharacterCollisions;
    protected List<BulletPierceTargetType> pierceableTypes = [];
    protected IEnumerable<IBuff>? buffs;
    protected Vector3? targetPosition;
    protected bool wasDestroyed, isPaused, isDodged;
    /// The shooter has started or stopped walking since.
    protected bool isCharacterMovedChangeState;
    Vector3 lastDirection, transformAimOffset;
    bool lastHasCurveData;

    public IDisposable? HideDisposable { get; set; }
    public ICharacterManager? EnemyCharacterManager { get; private set; }
    public ICharacterManager CharacterManager { get; private set; } = null!;
    public Vector3 StartAimPoint { get; protected set; }

    public float Progress => currentDistance / GetBulletRange();
    public bool WasDestroyed => wasDestroyed;
    public RayHit? CollisionHit => collisionHit;
    public float CurrentDistance => currentDistance;
    public Vector3 StartPos => startPos;
    public Curve FlightCurve => curve;
    public Vector3 Direction => DirectionFunc();
    public Component Component => this;

    protected override void WhenCreated()
    {
        bulletData = this.GetComponent<BulletData>()!;
        trailRenderers = this.GetComponentsInChildren<Trail>(includeInactive: true);
        dissolveRenderer = this.GetComponentInChildren<FigureRenderer>(includeInactive: true);
        shadow = this.GetComponentInChildren<FakeShadowController>(includeInactive: true);
        originalLayer = SceneObject.Layer;
        (eventService, vfxService) = (ServicesHub.Instance.EventsService, ServicesHub.Instance.VfxService);
        if (bulletData.WaitToCharacterMoved)
            eventService.CharacterEvents.OnMovementStateChanged += WhenShooterMoves;
    }

    protected override void WhenDestroyed()
    {
        if (bulletData.WaitToCharacterMoved)
            eventService.CharacterEvents.OnMovementStateChanged -= WhenShooterMoves;
    }

    void WhenShooterMoves(object sender, bool moving) => isCharacterMovedChangeState |= sender == CharacterManager;

    /// Taken from the pool.
    protected override void WhenEnabled()
    {
        SceneObject.SetLayerRecursively(originalLayer);
        if (dissolveRenderer.Exists())
            dissolveRenderer.Look.Dissolve = 0;
        if (bulletData.FlySoundName.Length > 0)
            ServicesHub.Instance.SoundService.PlayContinuousSound(this, bulletData.FlySoundName, Transform);
        HideDisposable?.Dispose();
    }

    /// Back in the pool, or gone with whom it stuck in: however a flight ends, nothing of it reaches the next.
    protected override void WhenDisabled()
    {
        StopFlySound();
        HideDisposable?.Dispose();
        ClearObject();
        pierceController?.Forget();
    }

    public virtual void Initialize(ICharacterManager characterManager, ICharacterManager? enemyCharacterManager, int currentLayer, string destroyVfxName, float bulletSpeed,
        float distanceToTarget, float bulletRange, Curve speedCurve, bool canRicochet, bool canGoThrough, List<ICharacterManager>? ignoreCharacterCollisions)
    {
        (this.bulletSpeed, this.bulletRange, this.speedCurve, this.distanceToTarget) = (bulletSpeed, bulletRange, speedCurve, distanceToTarget);
        (this.canGoThrough, canRicochetWalls, this.currentLayer) = (canGoThrough, canRicochet, currentLayer);
        (isCharacterMovedChangeState, currentWallsTouched, currentDistance) = (false, 0, 0);
        // The kind of projectile decides how it ends, not the shooter.
        this.destroyVfxName = bulletData.ProjectileDestroyVfx;
        startPos = Transform.Position;
        (wasDestroyed, collisionHit) = (false, null);
        layerMask = Layers.Mask(LayerManager.Default, LayerManager.HighObstacle, LayerManager.MapObject, LayerManager.NotReactOnPlayerPhysics) | Layers.Mask(currentLayer);
        (EnemyCharacterManager, CharacterManager, this.ignoreCharacterCollisions) = (enemyCharacterManager, characterManager, ignoreCharacterCollisions);
        if (shadow.Exists())
            shadow.Reset();
        KillTweens();
    }

    public virtual void SetStats(Vector3 direction, Curve curve, bool aimAtRange, bool aimAtPlayer, int damage, bool isCritical,
        List<BulletPierceTargetType> pierceableTypes, Vector3? targetPosition, bool isDodged)
    {
        this.direction = bulletData.ShouldClampYPos ? direction.Flat() : direction;
        (this.damage, this.curve, this.isCritical, this.aimAtRange, this.aimAtPlayer) = (damage, curve, isCritical, aimAtRange, aimAtPlayer);
        (this.pierceableTypes, this.targetPosition, this.isDodged) = (pierceableTypes, targetPosition, isDodged);
        if (pierceableTypes.Count > 0)
            pierceController ??= new(bulletData.PierceDepth, this, TurnObjectOff);
        ToggleEffects(true, clearTrails: true);
        pierceController?.Reset();
        StartAimPoint = targetPosition ?? startPos + this.direction * distanceToTarget;
        if (EnemyCharacterManager is { } enemy && enemy.Root.Exists())
            transformAimOffset = StartAimPoint - enemy.Root.Transform.Position;
        lastHasCurveData = true;
        CheckNearbyTargets();
    }

    public void AddBuff(IEnumerable<IBuff> buffs) => this.buffs = buffs;

    public void Activate(bool isActive) => isPaused = !isActive;

    public virtual void ReInitTarget(ICharacterManager target)
    {
        EnemyCharacterManager = target;
        transformAimOffset = StartAimPoint - target.Root.Transform.Position;
    }

    /// While it waits, it points where its shooter looks; his hand may be turned anywhere.
    void SetStartDirection()
    {
        if (CharacterManager.Exists() && CharacterManager.Root.Exists())
            Transform.Rotation = Angles.Look(CharacterManager.Root.Transform.Forward);
    }

    protected override void WhenUpdated()
    {
        if (Clock.Scale == 0)
            return;
        if (isPaused)
        {
            SetStartDirection();
            return;
        }
        if (CheckHasCollision || wasDestroyed || direction.IsAt(Vector3.Zero))
            return;
        if (currentDistance < bulletRange)
            Fly();
        else
        {
            wasDestroyed = true;
            OnFinishDistance();
        }
    }

    void Fly()
    {
        float progress = Progress;
        currentDistance += GetDistanceToMove(progress);
        Vector3 prev = Transform.Position, next = GetPositionFromDistance(currentDistance), step = next - prev;
        lastDirection = bulletData.ShouldClampYPos ? step.Flat() : step;
        Transform.Position = next;
        if (!step.IsAt(Vector3.Zero))
            Transform.Rotation = Angles.Look(step);
        OnUpdateAfterMove();
        if (HasCollision(prev, next, progress, out var hit))
            Meet(hit);
    }

    protected virtual void OnUpdateAfterMove() { }

    protected virtual void OnFinishDistance()
    {
        if (pierceController is { } controller)
            controller.ReleaseBullet();
        else
            TurnObjectOff();
    }

    /// It never stands quite still, or it would never end.
    float GetDistanceToMove(float progress) => Math.Max(speedCurve.Evaluate(progress) * bulletSpeed, 0.01f) * Math.Max(Clock.Delta, 0.0001f);

    public float GetBulletRange() => aimAtRange ? bulletRange : Vector3.Distance(startPos, GetAimPoint());

    public virtual Vector3 GetAimPoint() =>
        aimAtPlayer && EnemyCharacterManager is { } enemy && enemy.Exists() && enemy.Root.Exists() ? enemy.Root.Transform.Position + transformAimOffset : StartAimPoint;

    protected virtual Vector3 DirectionFunc()
    {
        if (!aimAtPlayer)
            return direction;
        var way = GetAimPoint() - startPos;
        return (bulletData.ShouldClampYPos ? way.Flat() : way).Normalized();
    }

    protected Vector3 GetCurvedPosition(float distance)
    {
        float range = GetBulletRange();
        return startPos + DirectionFunc() * distance + Vector3.UnitY * (range * curve.Evaluate(distance / range));
    }

    /// Where the height curve ends.
    protected Vector3 GetLastCurvedPosition() => GetCurvedPosition(GetBulletRange() * curve.Duration);

    Vector3 GetPositionFromDistance(float distance)
    {
        float range = GetBulletRange(), curveEnd = range * curve.Duration;
        if (distance <= curveEnd)
        {
            lastHasCurveData = true;
            return GetCurvedPosition(distance);
        }
        if (lastHasCurveData)
            lastDirection = GetCurvedPosition(curveEnd) - GetCurvedPosition(0.9f * curveEnd);
        lastHasCurveData = false;
        return Transform.Position + lastDirection.Normalized() * GetDistanceToMove(distance / range);
    }

    /// A shot that starts beside somebody, or just past him, hits him before its first step.
    protected virtual void CheckNearbyTargets()
    {
        var way = direction.Normalized();
        Physics.SphereCastAll(Transform.Position - way, 0.1f, way, nearby, 1, layerMask);
        foreach (var hit in nearby)
            if (!hit.Point.IsAt(Vector3.Zero) && !IsLastRicochet(hit.Collider))
            {
                Meet(hit);
                return;
            }
        if (TouchesSomebody(Transform.Position, out var touch))
            Meet(touch);
    }

    /// Whom it touches already, no step of its flight would meet any more.
    protected bool TouchesSomebody(Vector3 place, out RayHit hit)
    {
        Physics.OverlapSphere(place, bulletData.BulletRadius, touched, layerMask);
        foreach (var collider in touched)
            if (LayerManager.IsPlayerOrEnemy(collider.SceneObject.Layer) && !IsLastRicochet(collider))
            {
                hit = new(collider, collider.Nearest(place), -direction.Normalized(), 0);
                return true;
            }
        hit = default;
        return false;
    }

    /// Trails go on or end where they are; the effects that fly along start or run out.
    protected void ToggleEffects(bool value, bool clearTrails)
    {
        foreach (var trail in trailRenderers)
        {
            trail.IsOn = value;
            if (clearTrails)
                trail.Clear();
        }
        effects.Clear();
        SceneObject.GetComponentsInChildren(effects, includeInactive: true);
        foreach (var effect in effects)
            if (value)
                effect.Play();
            else
                effect.Stop();
    }

    protected void StopFlySound() => ServicesHub.Instance.SoundService.StopContinuousSoundByOwner(this);

    protected void PlayImpactSound(Vector3 position) => ServicesHub.Instance.SoundService.PlaySound(bulletData.ImpactSoundName, position, showErrorIfNameIsNullOrEmpty: false);

    /// Ends the flight, and gives the object back to the pool.
    public virtual void TurnObjectOff()
    {
        if (!this.Exists())
        {
            CustomDebug.Log("Bullet component removed from scene");
            return;
        }
        ClearObject();
        SceneObjectPool.Deactivate(SceneObject);
    }

    protected void ClearObject()
    {
        KillTweens();
        wasDestroyed = true;
        if (shadow.Exists())
            shadow.Disable();
        if (SceneObject.Exists())
            ToggleEffects(false, clearTrails: false);
        alreadyDodgedTargets.Clear();
        (ricochetCount, lastRicochetCharacter) = (0, null);
    }

    void KillTweens()
    {
        Tweens.Kill(Transform);
        destroySequence?.Kill();
    }

    public SceneObject? TryGetSceneObject() => this.Exists() && SceneObject.Exists() ? SceneObject : null;
}
