using System.Numerics;
using Brakkel.Engine;

namespace Modules.General.Obsolete;

/// <summary>A stack of copies of one template. The copy that was returned last is handed out first.</summary>
public class ObjectPool : Component
{
    static readonly Vector3 GO_POOL_POSITION = new(0, 0, -1000);

    [Bound(Optional = true)] public SceneObject? template;
    [Bound(Optional = true)] public int preInstantiateCount;
    [Bound(Optional = true)] public bool autoExtend;

    readonly Stack<SceneObject> stack = new();

    /// <summary>The object below which idle copies are kept.</summary>
    public Transform? Parent { get; set; }

    protected override void WhenStarted()
    {
        Parent = Transform;
        for (int i = 0; i < preInstantiateCount; i++)
            Push(CreateNewObject());
    }

    public virtual void Push(SceneObject thing)
    {
        thing.GetOrAddComponent<PoolableObjectInfo>().inPool = true;
        stack.Push(thing);
        foreach (var callback in thing.GetComponentsInChildren<IPoolCallback>(includeInactive: true))
            callback.OnReturnToPool();
        foreach (var callback in thing.Components.OfType<IPoolCallback>().ToArray())
            callback.OnPush();
        thing.Transform.Position = GO_POOL_POSITION;
        thing.Transform.SetParent(Parent.Exists() ? Parent : PoolManager.Instance.PoolObjectsRoot);
        thing.IsActive = false;
    }

    /// <summary>Returns null when no copy is left and the pool may not grow.</summary>
    public virtual SceneObject? Pop(Action<SceneObject>? preAction = null)
    {
        var thing = PopObjectForUnload() ?? (autoExtend ? CreateNewObject() : null);
        if (thing is null)
            return null;
        thing.IsActive = true;
        thing.GetComponent<PoolableObjectInfo>()!.inPool = false;
        preAction?.Invoke(thing);
        foreach (var callback in thing.GetComponentsInChildren<IPoolCallback>(includeInactive: true))
            callback.OnCreateFromPool();
        foreach (var callback in thing.Components.OfType<IPoolCallback>().ToArray())
            callback.OnPop();
        return thing;
    }

    /// <summary>Takes a copy out without activating it or notifying its components. Returns null when the pool is empty.</summary>
    public SceneObject? PopObjectForUnload()
    {
        while (stack.TryPop(out var thing))
            if (thing.Exists())
                return thing;
        return null;
    }

    public virtual int GetObjectsCount() => stack.Count;
    public int GetStackLength() => stack.Count;

    public virtual SceneObject CreateNewObject()
    {
        if (!template.Exists())
            throw new InvalidOperationException($"The pool {SceneObject.Name} has no template.");
        var made = Scenery.Instantiate(template);
        made.GetOrAddComponent<PoolableObjectInfo>().poolReference = this;
        return made;
    }
}
