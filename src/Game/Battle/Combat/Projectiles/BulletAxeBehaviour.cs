using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>An axe. It spins in flight and sticks in whatever it hits, each time at a slightly different angle and depth.</summary>
public class BulletAxeBehaviour : BulletFlyBehaviour
{
    /// <summary>How the visible part is shifted after a hit, along its own axes: down, and back out of the target.</summary>
    static readonly Vector3 intoTarget = new(0, -0.5f, -0.5f);

    Vector3 collisionNormal;

    public override void Initialize(ICharacterManager characterManager, ICharacterManager? enemyCharacterManager, int currentLayer, string destroyVfxName, float bulletSpeed,
        float distanceToTarget, float bulletRange, Curve speedCurve, bool canRicochet, bool canGoThrough, List<ICharacterManager>? ignoreCharacterCollisions)
    {
        base.Initialize(characterManager, enemyCharacterManager, currentLayer, destroyVfxName, bulletSpeed, distanceToTarget, bulletRange, speedCurve, canRicochet, canGoThrough,
            ignoreCharacterCollisions);
        if (bulletData.View is { } view)
            (view.LocalPosition, view.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }

    protected override void OnUpdateAfterMove()
    {
        if (bulletData.View is { } view)
            view.LocalRotation *= Angles.ToRotation(bulletData.RotateAxis * (bulletData.SpeedRotate * Clock.Delta));
    }

    protected override void OnCustomCollisionEnter(RayHit hit)
    {
        var other = hit.Collider.SceneObject;
        bool isCharacter = LayerManager.IsPlayerOrEnemy(other.Layer);
        var enemy = isCharacter ? OwnerOf(other) : null;
        if (isCharacter && (enemy is null || ignoreCharacterCollisions?.Contains(enemy) == true))
        {
            collisionHit = null;
            return;
        }
        ToggleEffects(false, clearTrails: false);
        collisionNormal = hit.Normal;
        if (enemy is not null)
        {
            HandleBulletCollision(BulletPierceTargetType.Character, enemy.HitCollider.Transform, enemy.SkinHandler.CharacterCenter.Position, hit.Point, Transform.Forward,
                shouldShowVfx: false, needClearObject: true);
            EndLater(TurnObjectOff);
            Hurt(enemy);
            return;
        }
        SetViewToCollisionPoint(hit.Point);
        RandomizeFinalPosition();
        EndLater(TurnObjectOff);
        DelayedDestroyAction();
        HitCollider(other, hit.Point);
    }

    protected override void HandleBulletCollision(BulletPierceTargetType targetType, Transform target, Vector3 targetPosition, Vector3 collisionPoint,
        Vector3 movementDirection, bool shouldShowVfx, bool needClearObject)
    {
        SetViewToCollisionPoint(collisionPoint);
        RandomizeFinalPosition();
        Transform.SetParent(target);
        ClearObject();
    }

    void SetViewToCollisionPoint(Vector3 point)
    {
        Transform.SetPositionAndRotation(point, Angles.Look(-collisionNormal));
        if (bulletData.View is not { } view)
            return;
        view.Rotation = Transform.Rotation;
        Shift(view, intoTarget);
    }

    void RandomizeFinalPosition()
    {
        if (bulletData.View is not { } view)
            return;
        view.LocalRotation *= Angles.ToRotation(Drawn(bulletData.PenetrationRndAngle), 0, 0);
        Shift(view, new(Drawn(bulletData.PenetrationOffsetX), Drawn(bulletData.PenetrationOffsetY), Drawn(bulletData.PenetrationOffsetZ)));

        static float Drawn(Vector2 range) => Luck.Range(range.X, range.Y);
    }

    static void Shift(Transform view, Vector3 by) => view.Position += Vector3.Transform(by, view.Rotation);
}
