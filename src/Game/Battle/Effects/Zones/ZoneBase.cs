namespace Brakkel.Battle.Effects;

/// <summary>A zone that acts on the characters of one layer.</summary>
public abstract class ZoneBase : Zone
{
    protected float lifeTime;
    protected int targetColliderLayer;

    public virtual void Initialize(int layer, float lifeTime)
    {
        (targetColliderLayer, this.lifeTime) = (layer, lifeTime);
        EndWithRoom();
        EndWithLevel();
        CreateDestroyTimer(lifeTime);
    }

    public void SetTargetColliderLayer(int layer) => targetColliderLayer = layer;
}
