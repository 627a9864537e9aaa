using Brakkel.Engine;

namespace Modules.General.Obsolete;

/// <summary>Remembers to which <see cref="ObjectPool"/> an object belongs. Every pooled object has this component.</summary>
public sealed class PoolableObjectInfo : Component
{
    internal ObjectPool? poolReference;
    internal bool inPool;

    public Transform CachedTransform => Transform;

    public ObjectPool? GetPool() => CheckPool() ? poolReference : null;

    /// <summary>Whether the object's pool still exists.</summary>
    public bool CheckPool() => poolReference.Exists();

    /// <summary>Destroys the object when its pool no longer exists.</summary>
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
