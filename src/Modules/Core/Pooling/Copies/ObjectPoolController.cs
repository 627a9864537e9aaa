using System.Numerics;
using Brakkel.Engine;

namespace Modules.General.HelperClasses;

/// Takes the place of making and destroying scene objects: copies of a template with a <see cref="PoolableObject"/> are used again.
public static class ObjectPoolController
{
    static readonly Dictionary<SceneObject, TemplatePool> _pools = [];
    static int _globalSerialNumber;

    /// While copies are made in advance.
    public static bool isDuringPreload { get; private set; }

    /// A plain copy, if the template is not poolable or its pool has no more to give.
    public static SceneObject Instantiate(SceneObject template, Vector3? position = null, Quaternion? rotation = null) =>
        PoolOf(template)?.Take(position, rotation) ?? InstantiateWithoutPool(template, position, rotation);

    public static SceneObject InstantiateWithoutPool(SceneObject template, Vector3? position = null, Quaternion? rotation = null)
    {
        var made = Scenery.Instantiate(template, position ?? template.Transform.LocalPosition, rotation ?? template.Transform.LocalRotation);
        if (made.GetComponent<PoolableObject>() is { } copy)
            copy._createdWithPoolController = true;
        return made;
    }

    /// Pooled copies return, also those below an object that is really destroyed.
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

    /// Makes as many idle copies as the template asks for.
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
