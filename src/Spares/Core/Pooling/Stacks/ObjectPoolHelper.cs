using Brakkel.Engine;

namespace Modules.General.Obsolete;

public static class ObjectPoolHelper
{
    /// <summary>Returns a copy from the template's pool, or an ordinary copy when there is none. `autocreatepool` creates a missing pool.</summary>
    public static SceneObject Clone(this SceneObject template, bool autocreatepool = false, Action<SceneObject>? preAction = null)
    {
        var manager = PoolManager.Instance;
        var pool = autocreatepool ? manager.PoolForObject(template) : manager.FindPool(template);
        return pool.Exists() && pool.Pop(preAction) is { } pooled ? pooled : Scenery.Instantiate(template);
    }

    /// <summary>Destroys the object when it doesn't belong to a pool.</summary>
    public static void ReturnToPool(this SceneObject thing)
    {
        if (thing.GetComponent<PoolableObjectInfo>() is { } info)
            info.ReturnToPool();
        else
            Scenery.Destroy(thing);
    }
}
