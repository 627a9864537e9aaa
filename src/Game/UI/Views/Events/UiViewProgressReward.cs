using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A step of the event's ladder, with its rewards.</summary>
public class UiViewProgressReward : UiView
{
    [Bound] public UiViewCollection RewardsCollection = null!;
    [Bound] public SceneObject MarkerEmpty = null!, MarkerFilled = null!;
    [Bound] public Label Cups = null!;
    /// <summary>The value of the ladder's bar at which this step is reached.</summary>
    public float SliderValue;

    /// <summary>Marks the step as reached or not. The animation is only for steps that are reached while the player is watching.</summary>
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
