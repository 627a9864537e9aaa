using Brakkel.Engine;

namespace Modules.General.Pool;

/// <summary>All pools by name, and the parents of their objects in the scene.</summary>
public sealed class PoolManager
{
    static PoolManager? instance;
    readonly Dictionary<string, Pool> pools = [];

    PoolManager()
    {
        var root = new SceneObject("PoolManager");
        Scenery.KeepAcrossScenes(root);
        WorkAnchor = new SceneObject("Work", root.Transform).Transform;
        IdleAnchor = new SceneObject("Idle", root.Transform) { IsActive = false }.Transform;
    }

    public static PoolManager Instance
    {
        get
        {
            if (instance is not null)
                return instance;
            StaticState.Register(static () => instance = null);
            return instance = new();
        }
    }

    public Transform WorkAnchor { get; }
    public Transform IdleAnchor { get; }

    public Pool Pool => MakePool("Pool");

    /// <summary>Returns the pool with this name, which is created if necessary.</summary>
    public Pool MakePool(string poolName) => GetPool(poolName) ?? (pools[poolName] = new());

    public Pool? GetPool(string poolName) => pools.GetValueOrDefault(poolName);

    public void ClearPoolGroup(string poolName, SceneObject template, bool clearWorkList) => ClearGroup(poolName, template, clearWorkList);
    public void ClearGroup(string poolName, object template, bool clearWorkList) => GetPool(poolName)?.ClearGroup(template, clearWorkList);

    public void ClearPool(string poolName, bool clearWorkList)
    {
        if (GetPool(poolName) is { } pool && pool.Clear(clearWorkList))
            pools.Remove(poolName);
    }
}
