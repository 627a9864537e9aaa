using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Reports when a hero comes close to an enemy. Usually it only does so when there is no wall between them.</summary>
public sealed class EnemyRadiusChecker : Component
{
    const float SightRadius = 0.1f, SightLength = 100;
    /// <summary>The height at which walls are searched for. Further down, the next piece of the floor would be in the way.</summary>
    const float SightHeight = 0.5f;

    SphereCollider? myCollider;
    bool canCheckBehindWalls;

    public event Action? OnZoneEntered;

    public void Initialize(float radius, bool canCheckBehindWalls)
    {
        if (!myCollider.Exists())
        {
            var zone = new SceneObject("RadiusCollider", Transform) { Layer = LayerManager.EnemyRadiusLayer };
            zone.Transform.LocalPosition = Vector3.Zero;
            myCollider = zone.AddComponent<SphereCollider>();
            myCollider.IsTrigger = true;
        }
        (myCollider.Radius, myCollider.IsOn, this.canCheckBehindWalls) = (radius, true, canCheckBehindWalls);
    }

    public void Disable()
    {
        if (myCollider.Exists())
            myCollider.IsOn = false;
    }

    protected override void WhenTriggerEntered(Collider other)
    {
        if (other.SceneObject.Layer == LayerManager.PlayerLayer && other.GetComponentInParent<HeroManager>() is { } hero && !IsEnemyBehindWall(hero.Transform))
            OnZoneEntered?.Invoke();
    }

    public bool IsEnemyBehindWall(Transform enemy) => !canCheckBehindWalls
        && Physics.SphereCast(Transform.Position + SightHeight * Vector3.UnitY, SightRadius, (enemy.Position - Transform.Position).Flat(), out var hit, SightLength)
        && hit.Collider.SceneObject.Layer == LayerManager.HighObstacleLayer;
}
