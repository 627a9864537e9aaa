namespace Brakkel.UI;

/// <summary>Sorts views by their drawing order: from back to front when ascending, otherwise from front to back.</summary>
public sealed class ViewRenderOrderComparer(bool ascending) : IComparer<ViewRenderOrder>
{
    public bool Ascending => ascending;

    public int Compare(ViewRenderOrder x, ViewRenderOrder y) => ascending ? Order(x, y) : -Order(x, y);

    static int Order(in ViewRenderOrder x, in ViewRenderOrder y)
    {
        int order = x.SortingLayerValue.CompareTo(y.SortingLayerValue);
        if (order == 0)
            order = x.SortingOrder.CompareTo(y.SortingOrder);
        for (int i = 0; order == 0 && i < Math.Min(x.SiblingPath.Count, y.SiblingPath.Count); i++)
            order = x.SiblingPath[i].CompareTo(y.SiblingPath[i]);
        return order == 0 ? x.SiblingPath.Count.CompareTo(y.SiblingPath.Count) : order;
    }
}
