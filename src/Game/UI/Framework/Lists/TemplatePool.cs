using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A pool of copies of a template, for items that are shown often and briefly. A copy that is inactive is free for use.</summary>
public sealed class TemplatePool<T> where T : Component
{
    readonly List<T> _instantiatedTemplates = [];
    readonly T _template;
    readonly Transform _parent;

    public TemplatePool(T template, Transform parent, int capacity)
    {
        (_template, _parent) = (template, parent);
        template.SceneObject.IsActive = false;
        for (int i = 0; i < capacity; i++)
            Add();
    }

    T Add()
    {
        var copy = Scenery.Instantiate(_template, _parent, static made => made.IsActive = false);
        _instantiatedTemplates.Add(copy);
        return copy;
    }

    public T GetFirstAvailable()
    {
        var copy = _instantiatedTemplates.Find(static t => !t.SceneObject.IsActive) ?? Add();
        copy.SceneObject.IsActive = true;
        return copy;
    }

    /// <summary>Returns a copy to the pool. Does nothing when it doesn't belong to this pool.</summary>
    public void Release(T copy)
    {
        if (_instantiatedTemplates.Contains(copy))
            copy.SceneObject.IsActive = false;
    }

    public void ReleaseAll() => _instantiatedTemplates.ForEach(static t => t.SceneObject.IsActive = false);
    public void SetAllToScaleOne() => _instantiatedTemplates.ForEach(static t => t.Transform.LocalScale = Vector3.One);

    /// <summary>Returns the copies in use. The result is evaluated each time it is enumerated.</summary>
    public IEnumerable<T> GetActiveTemplates() => _instantiatedTemplates.Where(static t => t.SceneObject.IsActive);
}
