using Brakkel.Engine;

namespace Modules.General.Obsolete;

public static class ObjectPoolHelper
{
    /// From the template's pool, which is made if wished; a plain copy where that has none to give.
    public static SceneObject Clone(this SceneObject template, bool autocreatepool = false, Action<SceneObject>? preAction = null)
    {
        var manager = PoolManager.Instance;
        var pool = autocreatepool ? manager.PoolForObject(template) : manager.FindPool(template);
        return pool.Exists() && pool.Pop(preAction) is { } pooled ? pooled : Scenery.Instantiate(template);
    }

    /// What is from no pool is destroyed.
    public static void ReturnToPool(this SceneObject thing)
    {
        if (thing.GetComponent<PoolableObjectInfo>() is { } info)
            info.ReturnToPool();
        else
            Scenery.Destroy(thing);
    }
}
