using Brakkel.Engine;

namespace Modules.General.Obsolete;

/// On every object of an <see cref="ObjectPool"/>: where it belongs.
public sealed class PoolableObjectInfo : Component
{
    internal ObjectPool? poolReference;
    internal bool inPool;

    public Transform CachedTransform => Transform;

    public ObjectPool? GetPool() => CheckPool() ? poolReference : null;

    /// Whether its pool is still there.
    public bool CheckPool() => poolReference.Exists();

    /// Without a pool it is destroyed.
    public void ReturnToPool()
    {
        if (inPool)
            return;
        if (poolReference.Exists())
            poolReference.Push(SceneObject);
        else
            Scenery.Destroy(SceneObject);
    }
}
