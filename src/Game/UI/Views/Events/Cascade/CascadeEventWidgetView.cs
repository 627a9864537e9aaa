using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The widget on the map that shows the progress of the cascade event. A press on it shows the next quest.</summary>
public class CascadeEventWidgetView : Component
{
    [Bound] public Button PanelButton = null!;
    [Bound] public ProgressBarView ProgressBarView = null!;
    [Bound] public Label Timer = null!;
    /// <summary>Contains the picture of a defeated enemy's head. Copies of it fly to the hidden `MoneyWidget`, which is in the same place.</summary>
    [Bound] public Transform HeadsTarget = null!;
    [Bound] public MoneyWidget MoneyWidget = null!;
}
