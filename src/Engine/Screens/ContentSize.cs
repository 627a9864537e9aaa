namespace Brakkel.Engine;

/// Keeps what scrolls as large as the lines in it reach.
sealed class ContentSize : Component, ILayout
{
    public bool IsWide;

    protected internal override void WhenEnabled() => Layout.Add(this);
    protected internal override void WhenDisabled() => Layout.Remove(this);

    void ILayout.Arrange(int axis, bool isForced)
    {
        if (axis != (IsWide ? 0 : 1))
            return;
        float end = 0;
        foreach (var child in Transform.Children)
            if (child is RectTransform { SceneObject.IsActive: true } rect)
                end = Math.Max(end, IsWide ? rect.LocalPosition.X + rect.Rect.Max.X * rect.LocalScale.X : -rect.LocalPosition.Y - rect.Rect.Y * rect.LocalScale.Y);
        var own = (RectTransform)Transform;
        var size = own.Size;
        if (MathF.Abs(size[axis] - end) < 0.01f)
            return;
        size[axis] = end;
        own.Size = size;
    }
}
