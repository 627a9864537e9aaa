using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.General.Obsolete;

/// Finds the pool of a template: those that the scene has placed below it, and those made since.
public sealed class PoolManager : SingletonComponent<PoolManager>
{
    readonly Dictionary<SceneObject, ObjectPool> poolMap = [];
    Transform? poolObjectsRoot;

    /// Unlike other managers it comes back when it is needed again.
    public static new PoolManager Instance => InstanceIfExist is { } living ? living : new SceneObject(nameof(PoolManager)).AddComponent<PoolManager>();

    /// For idle objects of pools that have no place of their own.
    public Transform PoolObjectsRoot => poolObjectsRoot.Exists() ? poolObjectsRoot : poolObjectsRoot = new SceneObject("PoolObjectsRoot").Transform;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        foreach (var pool in SceneObject.GetComponentsInChildren<ObjectPool>(includeInactive: true))
            if (!pool.template.Exists())
                CustomDebug.LogError($"The pool {pool.SceneObject.Name} has no template.");
            else if (!poolMap.TryAdd(pool.template, pool))
                CustomDebug.LogError("Duplicate : " + pool.template.Name);
    }

    public ObjectPool? FindPool(SceneObject template) => poolMap.GetValueOrDefault(template);

    /// Makes one where there is none.
    public ObjectPool PoolForObject(SceneObject template)
    {
        if (FindPool(template) is { } known && known.Exists())
            return known;
        return poolMap[template] = new SceneObject(template.Name + "Pool", Transform).Add(new ObjectPool { template = template, autoExtend = true });
    }

    public void RemoveObjectPool(ObjectPool pool)
    {
        if (pool.template is { } template)
            poolMap.Remove(template);
    }
}
