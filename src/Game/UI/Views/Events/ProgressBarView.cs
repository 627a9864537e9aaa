using Brakkel.Engine;

namespace Brakkel.UI;

/// The way to the next reward.
public class ProgressBarView : Component
{
    [Bound] public Slider ProgressSlider = null!;
    [Bound] public Label ProgressCounter = null!;
    [Bound] public UiViewProgressRewardSlot progressRewardSlot = null!;
}
