using Brakkel.Engine;

namespace Brakkel.UI;

/// The way to the stairs, on the map.
public class CascadeEventWidgetView : Component
{
    [Bound] public Button PanelButton = null!;
    [Bound] public ProgressBarView ProgressBarView = null!;
    [Bound] public Label Timer = null!;
    /// Where won heads fly to.
    [Bound] public Transform HeadsTarget = null!;
    [Bound] public MoneyWidget MoneyWidget = null!;
}
