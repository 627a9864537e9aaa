using System.Numerics;

namespace Brakkel.Engine;

public enum LayoutAlign { Start, Centre, End, Spread }

/// Places the active children of its object. It moves a child only when its place comes out differently than before,
/// so that a child can be animated.
public abstract class LayoutGroup : Component, ILayout
{
    readonly List<RectTransform> children = [];
    readonly List<(RectTransform Child, float Start, float Length)>[] placed = [[], []];
    int next;

    public Margins Padding
    {
        get;
        set
        {
            field = value;
            Array.ForEach(placed, static p => p.Clear());
        }
    }
    /// Between neighbours.
    public float Space { get; set; }
    /// Along the way that the children follow, and across it.
    public LayoutAlign Align { get; set; }
    public LayoutAlign AcrossAlign { get; set; }
    /// Gives children the size that they ask for; otherwise they keep theirs.
    public bool SizesChildren { get; set; }
    /// Children get all of the room across the way.
    public bool StretchesAcross { get; set; }

    private protected List<RectTransform> Children => children;
    private protected RectTransform Rect => (RectTransform)Transform;

    protected internal override void WhenEnabled() => Layout.Add(this);
    protected internal override void WhenDisabled() => Layout.Remove(this);

    /// The least and the wished room, padding included.
    internal (float Min, float Wished) Measure(int axis)
    {
        Gather();
        var (min, wished) = MeasureChildren(axis);
        float edges = Edges(axis);
        return (min + edges, wished + edges);
    }

    void ILayout.Arrange(int axis, bool isForced)
    {
        Gather();
        if (isForced)
            placed[axis].Clear();
        next = 0;
        PlaceChildren(axis, Rect.Size[axis] - Edges(axis));
        placed[axis].RemoveRange(next, placed[axis].Count - next);
    }

    private protected abstract (float Min, float Wished) MeasureChildren(int axis);
    private protected abstract void PlaceChildren(int axis, float room);

    /// What a child takes if nothing is short: the size that it asks for, or the one that it has.
    private protected float LengthOf(RectTransform child, int axis) => SizesChildren ? Layout.Wishes(child, axis).Wished : child.Size[axis];

    /// Puts a child at a distance from the left or upper edge of the room.
    private protected void Place(RectTransform child, int axis, float start, float length)
    {
        var list = placed[axis];
        var place = (child, start, length);
        if (next < list.Count && list[next] == place)
        {
            next++;
            return;
        }
        if (next < list.Count)
            list[next] = place;
        else
            list.Add(place);
        next++;

        var size = child.Size;
        size[axis] = length;
        float pivot = child.Pivot[axis];
        var anchored = child.AnchoredPosition;
        anchored[axis] = axis == 0 ? Padding.Left + start + length * pivot : -(Padding.Top + start + length * (1 - pivot));
        Vector2 min = child.AnchorMin, max = child.AnchorMax;
        min[axis] = max[axis] = axis;
        (child.AnchorMin, child.AnchorMax) = (min, max);
        child.Size = size;
        child.AnchoredPosition = anchored;
    }

    /// Where the first of several begins, and the room between them, when so much is left over.
    private protected (float Start, float Space) Aligned(LayoutAlign align, float rest, int count) => align switch
    {
        LayoutAlign.Centre => (rest / 2, Space),
        LayoutAlign.End => (rest, Space),
        LayoutAlign.Spread when count > 1 => (0, Space + Math.Max(0, rest) / (count - 1)),
        _ => (0, Space),
    };

    float Edges(int axis) => axis == 0 ? Padding.Left + Padding.Right : Padding.Top + Padding.Bottom;

    void Gather()
    {
        children.Clear();
        for (int i = 0; i < Transform.ChildCount; i++)
            if (Transform[i] is RectTransform { SceneObject: { IsActive: true } owner } child && owner.Exists() && owner.GetComponent<LayoutElement>() is not { IsIgnored: true })
                children.Add(child);
    }
}
