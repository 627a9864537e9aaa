using Brakkel.Engine;

namespace Brakkel.UI;

/// A step of the event's ladder, with its rewards.
public class UiViewProgressReward : UiView
{
    [Bound] public UiViewCollection RewardsCollection = null!;
    [Bound] public SceneObject MarkerEmpty = null!, MarkerFilled = null!;
    [Bound] public Label Cups = null!;
    /// Where the ladder's bar reaches it.
    public float SliderValue;

    /// With the animation only for what happens before the player's eyes.
    public void Fill(bool value, bool disableAnimation)
    {
        StepMarkers.Prepare(MarkerFilled, disableAnimation);
        (MarkerEmpty.IsActive, MarkerFilled.IsActive) = (!value, value);
        foreach (var reward in RewardsCollection.GetItems())
            (reward as UiViewProgressRewardSlot)?.SetReached(value);
    }

    public void FillIfReached(float current)
    {
        if (current >= SliderValue)
            Fill(true, disableAnimation: false);
    }
}
