using Brakkel.Engine;

namespace Modules.General.Pool;

/// <summary>The units created from one template. In the scene, those in use and the idle ones have different parents.</summary>
public sealed class UnitGroup
{
    readonly Pool pool;
    readonly SceneObject? template;
    readonly List<PoolUnit> idleList = [], workList = [];

    internal UnitGroup(Pool pool, object template, bool restoreComponents)
    {
        this.pool = pool;
        this.restoreComponents = restoreComponents;
        this.template = template as SceneObject ?? (template is Component part ? part.SceneObject : null);
    }

    /// <summary>Whether the components of a returning object are told to reset themselves.</summary>
    internal bool restoreComponents;

    /// <summary>Returns the unit that has been idle for the longest time, or a new one.</summary>
    internal T? TakeUnit<T>() where T : class
    {
        PoolUnit? unit = null;
        // An idle object may have been destroyed in the meantime.
        while (unit is null && idleList.Count > 0)
        {
            unit = idleList[0];
            idleList.RemoveAt(0);
            if (!unit.target.Exists())
            {
                pool.Forget(unit);
                unit = null;
            }
        }
        unit ??= Make<T>();
        if (unit is null)
            return null;
        workList.Add(unit);
        unit.State = PoolUnitStateType.Work;
        if (unit.SceneObject is { } thing)
            thing.Transform.SetParent(PoolManager.Instance.WorkAnchor, keepsWorldPlace: false);
        return unit.target as T;
    }

    PoolUnit? Make<T>() where T : class
    {
        object? target = null;
        if (!typeof(Mortal).IsAssignableFrom(typeof(T)))
            target = Activator.CreateInstance<T>();
        else if (template.Exists())
            target = Scenery.Instantiate(template) is var copy && typeof(T) == typeof(SceneObject) ? copy : copy.GetComponent<T>();
        return target is null ? null : pool.Remember(new PoolUnit(target, this));
    }

    internal void RestoreUnit(PoolUnit unit)
    {
        if (unit.State != PoolUnitStateType.Work)
            return;
        workList.Remove(unit);
        idleList.Add(unit);
        unit.State = PoolUnitStateType.Idle;
        if (unit.SceneObject is not { } thing)
            return;
        if (restoreComponents)
            foreach (var component in thing.Components.OfType<IPoolRestorable>().ToArray())
                component.Restore();
        thing.Transform.SetParent(PoolManager.Instance.IdleAnchor, keepsWorldPlace: false);
    }

    /// <summary>Returns true when no unit is in use any more.</summary>
    internal bool Clear(bool clearWorkList)
    {
        Clear(idleList);
        if (clearWorkList)
            Clear(workList);
        return workList.Count == 0;
    }

    void Clear(List<PoolUnit> units)
    {
        foreach (var unit in units)
        {
            pool.Forget(unit);
            Scenery.Destroy(unit.SceneObject);
        }
        units.Clear();
    }
}
