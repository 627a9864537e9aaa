using System.Diagnostics.CodeAnalysis;
using Brakkel.Engine;

namespace Brakkel.Core;

/// Searches in the tree, and settings for a whole branch. A missing object has nothing.
public static class SceneObjectExtension
{
    /// On the object itself or, depth first, below it; inactive ones count.
    public static T? FindComponentInChildren<T>(this SceneObject? go) where T : class =>
        go.Exists() ? go.GetComponentInChildren<T>(includeInactive: true) : null;

    /// Adds at most one of each object to a list of the caller's.
    public static void FindComponentsInChildren<T>(this SceneObject? go, List<T> list) where T : class
    {
        if (!go.Exists())
            return;
        if (go.GetComponent<T>() is { } own)
            list.Add(own);
        foreach (var child in go.Transform.Children)
            child.SceneObject.FindComponentsInChildren(list);
    }

    public static T? FindComponentInParent<T>(this SceneObject? go) where T : class =>
        go.Exists() ? go.GetComponentInParent<T>(includeInactive: true) : null;

    /// Inactive ones do not count.
    public static bool TryGetComponentInChildren<T>(this SceneObject go, [NotNullWhen(true)] out T? component) where T : class =>
        (component = go.GetComponentInChildren<T>()) is not null;

    /// Above the object, never on it; what is inactive is passed over.
    public static T? GetComponentOnlyInParent<T>(this SceneObject go) where T : class => (T?)(object?)go.GetComponentOnlyInParent(typeof(T));

    public static Component? GetComponentOnlyInParent(this SceneObject go, Type type)
    {
        for (var at = go.Transform.Parent; at.Exists(); at = at.Parent)
            if (at.SceneObject.IsActiveInScene && at.SceneObject.GetComponent(type) is { } found)
                return found;
        return null;
    }

    /// Fills the field with the object's component, which is added where it is missing.
    public static T GetRequiredComponent<T>(this SceneObject go, [NotNull] ref T? component) where T : Component, new() =>
        component.Exists() ? component : component = go.GetOrAddComponent<T>();

    public static void SetLayerRecursively(this SceneObject? go, int newLayer)
    {
        if (!go.Exists())
            return;
        go.Layer = newLayer;
        for (int i = 0; i < go.Transform.ChildCount; i++)
            go.Transform[i].SceneObject.SetLayerRecursively(newLayer);
    }

    public static void SetSortingLayerRecursively(this SceneObject? go, string newLayer, int? newOrder = null)
    {
        if (!go.Exists())
            return;
        if (go.GetComponent<Canvas>() is { } canvas)
        {
            canvas.SortingLayer = SortingLayers.ValueOf(newLayer);
            canvas.SortingOrder = newOrder ?? canvas.SortingOrder;
        }
        foreach (var child in go.Transform.Children)
            child.SceneObject.SetSortingLayerRecursively(newLayer, newOrder);
    }
}
