using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The position of a view in the drawing order at the time when this was created.</summary>
public readonly record struct ViewRenderOrder(UiView View, IUiPresenterCommon? Presenter, List<int> SiblingPath, int SortingLayerValue, int SortingOrder)
{
    static int DefaultSortingLayerValue => SortingLayers.ValueOf("Default");

    public static ViewRenderOrder Create(UiView view, IUiPresenterCommon? presenter)
    {
        Canvas? deciding = null;
        var path = new List<int>();
        for (var at = view.Transform; at is not null; at = at.Parent)
        {
            if (deciding is null && at.GetComponent<Canvas>() is { } canvas && (canvas.OverridesSorting || canvas.IsRoot))
                deciding = canvas;
            path.Add(at.Parent.Exists() ? at.SiblingIndex : RootIndex(at.SceneObject));
        }
        path.Reverse();
        return deciding is null ? new(view, presenter, path, DefaultSortingLayerValue, 0) : new(view, presenter, path, deciding.SortingLayer, deciding.SortingOrder);
    }

    static int RootIndex(SceneObject root)
    {
        int index = 0;
        while (index < Scenery.Roots.Count && Scenery.Roots[index] != root)
            index++;
        return index;
    }

    public override string ToString() =>
        $"[{SortingLayers.NameOf(SortingLayerValue)}:{SortingOrder}:{string.Join('/', SiblingPath)}] {View.GetType().Name}({View.SceneObject.Name}), Presenter: {Presenter?.GetType().Name}";
}
