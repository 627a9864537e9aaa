using System.Numerics;

namespace Brakkel.Engine;

/// Children in rows that break at the edge, like words.
public sealed class FlowLayout : LayoutGroup
{
    /// The same size for all; null leaves each its own.
    public Vector2? CellSize { get; set; }
    /// Most children of a row; 0 for as many as there is room for.
    public int Columns { get; set; }

    float Length(RectTransform child, int axis) => CellSize is { } cell ? cell[axis] : LengthOf(child, axis);

    private protected override (float Min, float Wished) MeasureChildren(int axis)
    {
        if (Children.Count == 0)
            return (0, 0);
        if (axis == 1)
        {
            float height = -Space;
            for (int from = 0; from < Children.Count;)
            {
                from = RowEnd(from, out _, out float tall);
                height += tall + Space;
            }
            return (height, height);
        }
        // One row, unless the number of columns breaks it.
        float widest = 0, wished = 0, row = -Space;
        for (int i = 0; i < Children.Count; i++)
        {
            float width = Length(Children[i], 0);
            if (Columns > 0 && i % Columns == 0)
                row = -Space;
            row += width + Space;
            (widest, wished) = (Math.Max(widest, width), Math.Max(wished, row));
        }
        return (widest, wished);
    }

    private protected override void PlaceChildren(int axis, float room)
    {
        float down = axis == 1 ? Aligned(AcrossAlign, room - MeasureChildren(1).Wished, 1).Start : 0;
        for (int from = 0; from < Children.Count;)
        {
            int end = RowEnd(from, out float width, out float height);
            var (at, space) = axis == 0 ? Aligned(Align, room - width, end - from) : default;
            for (; from < end; from++)
            {
                float length = Length(Children[from], axis);
                Place(Children[from], axis, axis == 0 ? at : down, length);
                at += length + space;
            }
            down += height + Space;
        }
    }

    /// The child after the last of a row, and the room that the row takes.
    int RowEnd(int from, out float width, out float height)
    {
        float room = Rect.Size.X - Padding.Left - Padding.Right;
        (width, height) = (Length(Children[from], 0), Length(Children[from], 1));
        int end = from + 1;
        for (; end < Children.Count && !(Columns > 0 && end - from == Columns); end++)
        {
            float wider = width + Space + Length(Children[end], 0);
            if (Columns == 0 && wider > room + 0.5f)
                break;
            (width, height) = (wider, Math.Max(height, Length(Children[end], 1)));
        }
        return end;
    }
}
