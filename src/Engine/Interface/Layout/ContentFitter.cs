namespace Brakkel.Engine;

/// <summary>Makes its object as large as the content needs.</summary>
public sealed class ContentFitter : Component, ILayout
{
    public bool FitsWidth { get; set; }
    public bool FitsHeight { get; set; }

    /// <summary>The greatest width that the object may take up in its parent. If the content needs more, the object is scaled down.</summary>
    public float MostWidth { get; set; } = float.PositiveInfinity;

    protected internal override void WhenEnabled() => Layout.Add(this);
    protected internal override void WhenDisabled() => Layout.Remove(this);

    void ILayout.Arrange(int axis, bool isForced)
    {
        if (!(axis == 0 ? FitsWidth : FitsHeight))
            return;
        var rect = (RectTransform)Transform;
        var size = rect.Size;
        float wished = Layout.Wishes(rect, axis).Wished;
        if (MathF.Abs(size[axis] - wished) < 0.01f)
            return;
        size[axis] = wished;
        rect.Size = size;
        Layout.HasChanged = true;
        if (axis == 0 && MostWidth < float.PositiveInfinity)
            rect.LocalScale = new(Math.Min(1, MostWidth / wished));
    }
}
