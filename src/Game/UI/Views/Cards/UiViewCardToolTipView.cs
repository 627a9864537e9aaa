using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A number with a tooltip that explains it.</summary>
public class UiViewCardToolTipView : UiView
{
    static readonly int active = Animator.Id("Active");

    [Bound] public Button ShowToolTipButton = null!, ToolTipInfoButton = null!;
    [Bound] public Label TooltipText = null!;
    [Bound] Label groupPower = null!;
    [Bound] Animator toolTipAnimator = null!;

    public string GroupPower { get => groupPower.Text; set => groupPower.Text = value; }

    public void ShowToolTipWithAnimation() => toolTipAnimator.SetBool(active, true);
    public void HideToolTipWithAnimation() => toolTipAnimator.SetBool(active, false);
}
