using Brakkel.Engine;

namespace Modules.General.HelperClasses;

/// <summary>Refers to a component of a pooled copy. The reference ends when the copy returns to the pool, even if the copy is in use again.</summary>
public sealed class PoolableReference<T> where T : Component
{
    PoolableObject? _pooledObj;
    T? _objComponent;
    int _initialUsageCount;

    public PoolableReference() { }
    public PoolableReference(T? component) => Set(component);
    public PoolableReference(PoolableReference<T> other) =>
        (_pooledObj, _objComponent, _initialUsageCount) = (other._pooledObj, other._objComponent, other._initialUsageCount);

    public T? Get()
    {
        if (!_objComponent.Exists())
            return null;
        if (!_pooledObj.Exists() || _pooledObj._usageCount == _initialUsageCount && !_pooledObj._isAvailableForPooling)
            return _objComponent;
        Reset();
        return null;
    }

    public void Set(T? component, bool allowNonePoolable = false)
    {
        Reset();
        if (!component.Exists())
            return;
        _objComponent = component;
        _pooledObj = component.GetComponent<PoolableObject>();
        if (_pooledObj.Exists())
            _initialUsageCount = _pooledObj._usageCount;
        else if (!allowNonePoolable)
            CustomDebug.LogError("Object for PoolableReference must be poolable");
    }

    public void Reset() => (_pooledObj, _objComponent, _initialUsageCount) = (null, null, 0);
}
