using Brakkel.Engine;

namespace Modules.General.Pool;

/// Things that are used again, grouped by the template that they are made from.
public sealed class Pool
{
    readonly Dictionary<object, UnitGroup> poolCache = [];
    readonly Dictionary<object, PoolUnit> unitGroupMark = [];
    bool restoreComponentsByDefault = true;

    internal Pool() { }

    /// Units alive, idle or at work.
    public int CreatedCount => unitGroupMark.Count;

    public SceneObject? TakeSceneObject(object template) => TakeObject<SceneObject>(template);

    /// A component class gives that component of the copy. A plain class is made anew; then the template only names the group.
    public T? TakeObject<T>(object template) where T : class
    {
        if (!poolCache.TryGetValue(template, out var group))
            poolCache[template] = group = new(this, template, restoreComponentsByDefault);
        return group.TakeUnit<T>();
    }

    /// False for what is not from here.
    public bool Restore(object target)
    {
        if (!unitGroupMark.TryGetValue(target, out var unit))
            return false;
        unit.Restore();
        return true;
    }

    public void SetRestoreComponentsByDefault(bool value, bool applyForAlreadyCreatedGroups)
    {
        restoreComponentsByDefault = value;
        if (applyForAlreadyCreatedGroups)
            foreach (var group in poolCache.Values)
                group.restoreComponents = value;
    }

    public void SetRestoreComponentsForObject(object template, bool value)
    {
        if (poolCache.TryGetValue(template, out var group))
            group.restoreComponents = value;
    }

    public void ClearGroup(object template, bool clearWorkList)
    {
        if (poolCache.TryGetValue(template, out var group) && group.Clear(clearWorkList))
            poolCache.Remove(template);
    }

    /// True if no group is left. One with units at work stays, unless those are cleared too.
    public bool Clear(bool clearWorkList)
    {
        foreach (object template in poolCache.Keys.ToArray())
            ClearGroup(template, clearWorkList);
        return poolCache.Count == 0;
    }

    internal PoolUnit Remember(PoolUnit unit) => unitGroupMark[unit.target] = unit;
    internal void Forget(PoolUnit unit) => unitGroupMark.Remove(unit.target);
}
