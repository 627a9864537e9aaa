namespace Brakkel.Engine;

/// Keeps an object as large as the lines in it reach to the right and down: what scrolls, and what holds lists. Lines that hang between its edges follow.
sealed class ContentSize : Component, ILayout
{
    /// Only the width (0) or the height (1); null for both.
    public int? Axis;

    protected internal override void WhenEnabled() => Layout.Add(this);
    protected internal override void WhenDisabled() => Layout.Remove(this);

    void ILayout.Arrange(int axis, bool isForced)
    {
        if (Axis is { } only && only != axis)
            return;
        float end = 0;
        bool isFollowed = false;
        for (int i = 0; i < Transform.ChildCount; i++)
            if (Transform[i] is RectTransform { SceneObject.IsActive: true } rect)
                if (rect.AnchorMin[axis] != rect.AnchorMax[axis])
                    isFollowed = true;
                else
                    end = Math.Max(end, axis == 0 ? rect.LocalPosition.X + rect.Rect.Max.X * rect.LocalScale.X : -rect.LocalPosition.Y - rect.Rect.Y * rect.LocalScale.Y);
        if (end == 0 && isFollowed)
            return;
        var own = (RectTransform)Transform;
        var size = own.Size;
        if (MathF.Abs(size[axis] - end) < 0.01f)
            return;
        size[axis] = end;
        own.Size = size;
    }
}
