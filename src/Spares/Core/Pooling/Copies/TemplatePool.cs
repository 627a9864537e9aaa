using System.Numerics;
using Brakkel.Engine;

namespace Modules.General.HelperClasses;

/// <summary>The pool of one template's copies.</summary>
sealed class TemplatePool(PoolableObject _templatePoolObj)
{
    readonly HashSet_Flash<PoolableObject> _pool = [];
    Transform? _poolParentDummy;

    public int Count => _pool.Count;

    /// <summary>Returns null when all copies are in use and the pool may not grow.</summary>
    public SceneObject? Take(Vector3? position, Quaternion? rotation)
    {
        var origin = _templatePoolObj.Transform;
        if (_pool.FirstOrDefault(static copy => copy._isAvailableForPooling && copy.Exists()) is not { } idle)
            return _pool.Count < _templatePoolObj.maxPoolSize ? Make(position, rotation).SceneObject : null;
        idle.Transform.SetParent(null);
        idle.Transform.SetPositionAndRotation(position ?? origin.LocalPosition, rotation ?? origin.LocalRotation);
        idle.Transform.LocalScale = origin.LocalScale;
        idle._usageCount++;
        idle._isAvailableForPooling = false;
        idle.SceneObject.IsActive = true;
        Report(idle, static listener => listener.OnPoolableObjectActivated());
        return idle.SceneObject;
    }

    PoolableObject Make(Vector3? position, Quaternion? rotation)
    {
        var copy = ObjectPoolController.InstantiateWithoutPool(_templatePoolObj.SceneObject, position, rotation).GetComponent<PoolableObject>()!;
        copy._myPool = this;
        copy._serialNumber = ObjectPoolController.NextSerialNumber();
        copy._usageCount = 1;
        if (_templatePoolObj.doNotDestroyOnLoad)
            Scenery.KeepAcrossScenes(copy.SceneObject);
        _pool.Add(copy);
        copy.Tell(static listener => listener.OnPoolableInstanceAwake());
        return copy;
    }

    public void Preload()
    {
        while (_pool.Count < _templatePoolObj.preloadCount)
            Return(Make(null, null));
    }

    public void Return(PoolableObject copy)
    {
        if (copy._isAvailableForPooling)
            return;
        copy._isAvailableForPooling = true;
        Report(copy, static listener => listener.OnPoolableObjectDeactivated());
        copy.SceneObject.IsActive = false;
        copy.Transform.SetParent(Holder());
    }

    public void Remove(PoolableObject copy) => _pool.Remove(copy);

    Transform Holder()
    {
        if (!_poolParentDummy.Exists())
        {
            var holder = new SceneObject("POOL:" + _templatePoolObj.SceneObject.Name) { IsActive = false };
            if (_templatePoolObj.doNotDestroyOnLoad)
                Scenery.KeepAcrossScenes(holder);
            _poolParentDummy = holder.Transform;
        }
        return _poolParentDummy;
    }

    void Report(PoolableObject copy, Action<IPoolListener> message)
    {
        if (_templatePoolObj.sendPoolableActivateDeactivateMessages)
            copy.Tell(message);
    }
}
