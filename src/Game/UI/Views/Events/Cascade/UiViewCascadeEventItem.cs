using Brakkel.Engine;

namespace Brakkel.UI;

/// A step of the stairs.
public class UiViewCascadeEventItem : UiView
{
    [Bound] public UiViewProgressRewardSlot Reward = null!;
    [Bound] public Label Number = null!;
    [Bound] public SceneObject MarkerEmpty = null!, MarkerProgress = null!, MarkerFilled = null!;

    /// With the animation only for what happens before the player's eyes.
    public void Fill(bool value, bool disableAnimation)
    {
        StepMarkers.Prepare(MarkerFilled, disableAnimation);
        (MarkerEmpty.IsActive, MarkerFilled.IsActive) = (!value, value);
        Reward.SetReached(value);
    }

    /// Its own place among the steps, and that of the current one.
    public void Fill(int index, int targetIndex, bool disableAnimation)
    {
        StepMarkers.Prepare(MarkerFilled, disableAnimation);
        MarkerEmpty.IsActive = targetIndex < index;
        MarkerProgress.IsActive = index == targetIndex;
        MarkerFilled.IsActive = index < targetIndex;
        Reward.SetReached(index < targetIndex);
    }
}
