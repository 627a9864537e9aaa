using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The switch for automatic battles, or the power that the squad needs for them.</summary>
public class UiViewAutoBattle : UiView
{
    [Bound] public Button InfoButton = null!;
    [Bound] public Animator BubbleAnimator = null!;
    [Bound] public Toggle Toggle = null!;
    [Bound] public Button PanelButton = null!;
    [Bound] public Label Label = null!, RequiredPower = null!;

    public TooltipAnimator Tooltip { get; private set; } = null!;

    public void InitTooltip() => Tooltip = new(BubbleAnimator);
}
