using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A list on a screen whose items can be copies of different templates.</summary>
public class UiNotUniformCollection : Component
{
    /// <summary>The parent of the items. When it is not set, the list's own object is used.</summary>
    [Bound(Optional = true)] Transform? _collectionRoot;
    readonly List<UiView> _items = [];

    public List<UiView> GetItems() => _items;
    public int Count => _items.Count;

    public TView AddItem<TView>(TView template) where TView : UiView
    {
        var item = Scenery.Instantiate(template, _collectionRoot.Exists() ? _collectionRoot : Transform);
        item.SceneObject.IsActive = true;
        _items.Add(item);
        return item;
    }

    public void RemoveItem(UiView item)
    {
        _items.Remove(item);
        Scenery.Destroy(item.SceneObject);
    }

    public void Clear()
    {
        foreach (var item in _items)
            Scenery.Destroy(item.SceneObject);
        _items.Clear();
    }
}
