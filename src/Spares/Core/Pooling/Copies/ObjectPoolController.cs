using System.Numerics;
using Brakkel.Engine;

namespace Modules.General.HelperClasses;

/// <summary>Creates and destroys scene objects. Copies of templates with a <see cref="PoolableObject"/> are reused.</summary>
public static class ObjectPoolController
{
    static readonly Dictionary<SceneObject, TemplatePool> _pools = [];
    static int _globalSerialNumber;

    /// <summary>Whether copies are just being created in advance.</summary>
    public static bool isDuringPreload { get; private set; }

    /// <summary>Returns an ordinary copy when the template isn't poolable or its pool is exhausted.</summary>
    public static SceneObject Instantiate(SceneObject template, Vector3? position = null, Quaternion? rotation = null) =>
        PoolOf(template)?.Take(position, rotation) ?? InstantiateWithoutPool(template, position, rotation);

    public static SceneObject InstantiateWithoutPool(SceneObject template, Vector3? position = null, Quaternion? rotation = null)
    {
        var made = Scenery.Instantiate(template, position ?? template.Transform.LocalPosition, rotation ?? template.Transform.LocalRotation);
        if (made.GetComponent<PoolableObject>() is { } copy)
            copy._createdWithPoolController = true;
        return made;
    }

    /// <summary>Returns pooled copies to their pool, also those below an object that is destroyed.</summary>
    public static void Destroy(SceneObject? thing)
    {
        if (!thing.Exists())
            return;
        if (thing.GetComponent<PoolableObject>() is { } copy)
        {
            if (copy._myPool is { } pool)
            {
                pool.Return(copy);
                return;
            }
            if (!copy._createdWithPoolController)
                CustomDebug.LogWarning($"Poolable object {thing.Name} not created with ObjectPoolController");
        }
        else
            foreach (var child in thing.Transform.Children.ToArray())
            {
                child.SetParent(null);
                Destroy(child.SceneObject);
            }
        Scenery.Destroy(thing);
    }

    /// <summary>Creates idle copies in advance, as many as the template's `preloadCount` says.</summary>
    public static void Preload(SceneObject template)
    {
        if (PoolOf(template) is not { } pool)
        {
            CustomDebug.LogWarning($"{template.Name} cannot be preloaded because it is not poolable.");
            return;
        }
        isDuringPreload = true;
        pool.Preload();
        isDuringPreload = false;
    }

    internal static int NextSerialNumber() => ++_globalSerialNumber;

    static TemplatePool? PoolOf(SceneObject template)
    {
        if (_pools.TryGetValue(template, out var pool))
            return pool;
        if (template.GetComponent<PoolableObject>() is not { } poolable)
            return null;
        if (_pools.Count == 0)
            StaticState.Register(static () =>
            {
                _pools.Clear();
                _globalSerialNumber = 0;
            });
        return _pools[template] = new(poolable);
    }
}
