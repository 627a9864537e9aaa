using Brakkel.Battle.Characters;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>A zone whose effects are defined by its handlers. They act on characters that enter, stay and leave.</summary>
public sealed class ContinuousZone : ZoneBase
{
    [Bound] SphereCollider collider = null!;
    float intervalSeconds;
    /// <summary>The part of the zone that is scaled by the radius multiplier. It contains the collider.</summary>
    [Bound] Transform root = null!;
    List<IContinuousZoneHandler> continuousZoneHandlers = [];
    float radiusMultiplier = 1;
    IDisposable? disposableDamageTimer;

    public IReadOnlyList<IContinuousZoneHandler> ContinuousZoneHandlers => continuousZoneHandlers;
    public float ColliderRadius => collider.Radius * radiusMultiplier;

    public void Initialize(int layer, float lifeTime, float radiusMultiplier)
    {
        this.radiusMultiplier = radiusMultiplier;
        root.LocalScale *= radiusMultiplier;
        Initialize(layer, lifeTime);
    }

    public override void Initialize(int layer, float lifeTime)
    {
        foreach (var handler in continuousZoneHandlers)
            handler.Initialize();
        base.Initialize(layer, lifeTime);
    }

    public void TryOverrideBuffForHandlers(IBuff buff)
    {
        foreach (var handler in continuousZoneHandlers)
            (handler as IContinuousBuffZoneHandler)?.SetBuffProto(buff);
    }

    protected override void WhenTriggerEntered(Collider other)
    {
        if (Find(other) is { } character)
            foreach (var handler in continuousZoneHandlers)
                handler.HandleApply(character);
    }

    protected override void WhenTriggerLeft(Collider other)
    {
        if (Find(other) is { } character)
            foreach (var handler in continuousZoneHandlers)
                handler.HandleDisable(character);
    }

    ICharacterManager? Find(Collider other) => other.SceneObject.Layer == targetColliderLayer ? other.GetComponentInParent<ICharacterManager>() : null;

    /// <summary>Starts to call <see cref="IContinuousZoneHandler.HandleReApply"/> at regular intervals for every character inside.</summary>
    public void Activate() => disposableDamageTimer = Streams.Interval(intervalSeconds).Subscribe(_ => ReApply()).AddTo(this);

    void ReApply()
    {
        foreach (var inside in Physics.OverlapSphere(Transform.Position, collider.Radius, Layers.Mask(targetColliderLayer)))
            if (inside.GetComponentInParent<ICharacterManager>() is { } character)
                foreach (var handler in continuousZoneHandlers)
                    handler.HandleReApply(character);
    }

    public void DeActivate()
    {
        disposableDamageTimer?.Dispose();
        foreach (var handler in continuousZoneHandlers)
            handler.Dispose();
    }

    protected override void WhenDisabled() => DeActivate();
}
