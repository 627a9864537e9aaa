using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>One button of a <see cref="ButtonsToggleGroup"/>.</summary>
public class ToggleGroupButton : Component
{
    [Bound] public Button Button = null!;
    /// <summary>Shows whether the button is selected.</summary>
    [Bound(Optional = true)] public Animator? Animator;
    [Bound] public LayoutElement LayoutElement = null!;
    TweenSequence? changePreferSizeSequence;

    /// <summary>Animates the preferred size: first the height, then the width.</summary>
    public void TweenPreferSize(float preferHeight, float preferWidth, float sizeChangeAnimationSpeed)
    {
        changePreferSizeSequence?.Complete();
        var size = ((RectTransform)Transform).Size;
        float height = LayoutElement.PreferredHeight ?? size.Y, width = LayoutElement.PreferredWidth ?? size.X;
        changePreferSizeSequence = Tweens.Sequence()
            .Append(Tweens.Float(height, preferHeight, sizeChangeAnimationSpeed, value => LayoutElement.PreferredHeight = value).Eased(Ease.InOutQuad))
            .Append(Tweens.Float(width, preferWidth, sizeChangeAnimationSpeed, value => LayoutElement.PreferredWidth = value).Eased(Ease.InOutQuad))
            .InRealTime().TiedTo(this);
    }
}
