using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The panel of the timed event on the farm page.</summary>
public class UiViewEventInfo : UiView
{
    [Bound] public Label Title = null!;
    [Bound] public Image Image = null!;
    [Bound] public Button InfoBoxButton = null!;
    [Bound] public Animator InfoBoxAnimator = null!;
    [Bound] public Label CurrentCups = null!, EventTickets = null!, TooltipText = null!;
    [Bound] public Button PanelButton = null!;
    [Bound] public SceneObject EventInfoLine = null!, NotActive = null!, InfoBox = null!;

    public TooltipAnimator Tooltip { get; private set; } = null!;

    public void InitTooltip() => Tooltip = new(InfoBoxAnimator);

    public void SetActive(bool value) => (EventInfoLine.IsActive, InfoBox.IsActive, NotActive.IsActive) = (value, value, !value);
}
