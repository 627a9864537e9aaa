using Brakkel.Engine;

namespace Modules.General.HelperClasses;

/// <summary>Marks a template whose copies are pooled by <see cref="ObjectPoolController"/>.</summary>
public sealed class PoolableObject : Component
{
    [Bound(Optional = true)] public int maxPoolSize = 10, preloadCount;
    [Bound(Optional = true)] public bool doNotDestroyOnLoad, sendPoolableActivateDeactivateMessages;

    internal bool _isAvailableForPooling, _createdWithPoolController;
    internal TemplatePool? _myPool;

    /// <summary>A count that grows whenever this copy is handed out again, and the copy's number among all pooled copies.</summary>
    internal int _usageCount, _serialNumber;

    protected override void WhenDestroyed()
    {
        if (_myPool is null)
            return;
        _myPool.Remove(this);
        Tell(static listener => listener.OnPoolableInstanceDestroy());
    }

    internal void Tell(Action<IPoolListener> message)
    {
        foreach (var listener in SceneObject.GetComponentsInChildren<IPoolListener>(includeInactive: true))
            message(listener);
    }
}
