using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Effects;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// A projectile in flight.
public interface IBulletBehaviour
{
    /// Ended when the projectile is switched on or off.
    IDisposable? HideDisposable { get; set; }
    /// From 0 to 1.
    float Progress { get; }
    /// Ends it and gives its object back to the pool.
    void TurnObjectOff();
    /// Pauses or goes on.
    void Activate(bool isActive);
    bool WasDestroyed { get; }
    ICharacterManager? EnemyCharacterManager { get; }
    /// Who shot it.
    ICharacterManager CharacterManager { get; }
    Vector3 StartAimPoint { get; }
    Vector3 GetAimPoint();
    float GetBulletRange();
    /// What stopped it, if anything.
    RayHit? CollisionHit { get; }
    float CurrentDistance { get; }
    Vector3 StartPos { get; }
    Curve FlightCurve { get; }
    Vector3 Direction { get; }
    Component Component { get; }
    /// Called first for each flight. Those to pass through may be left out.
    void Initialize(ICharacterManager characterManager, ICharacterManager? enemyCharacterManager, int currentLayer, string destroyVfxName, float bulletSpeed,
        float distanceToTarget, float bulletRange, Curve speedCurve, bool canRicochet, bool canGoThrough, List<ICharacterManager>? ignoreCharacterCollisions);
    /// Called next; the flight begins with it.
    void SetStats(Vector3 direction, Curve curve, bool aimAtRange, bool aimAtPlayer, int damage, bool isCritical,
        List<BulletPierceTargetType> pierceableTypes, Vector3? targetPosition, bool isDodged);
    /// What a hit gives the character.
    void AddBuff(IEnumerable<IBuff> buffs);
    void ReInitTarget(ICharacterManager target);
    /// Null when it is gone.
    SceneObject? TryGetSceneObject();
}
