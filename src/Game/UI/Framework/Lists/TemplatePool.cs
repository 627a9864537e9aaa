using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

/// Copies of a template that come and go often. One that is switched off is free.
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

    /// Others than its own copies are left alone.
    public void Release(T copy)
    {
        if (_instantiatedTemplates.Contains(copy))
            copy.SceneObject.IsActive = false;
    }

    public void ReleaseAll() => _instantiatedTemplates.ForEach(static t => t.SceneObject.IsActive = false);
    public void SetAllToScaleOne() => _instantiatedTemplates.ForEach(static t => t.Transform.LocalScale = Vector3.One);

    /// Those in use at the time when they are looked at.
    public IEnumerable<T> GetActiveTemplates() => _instantiatedTemplates.Where(static t => t.SceneObject.IsActive);
}
