using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Shows the progress towards the next reward.</summary>
public class ProgressBarView : Component
{
    [Bound] public Slider ProgressSlider = null!;
    [Bound] public Label ProgressCounter = null!;
    [Bound] public UiViewProgressRewardSlot progressRewardSlot = null!;
}
