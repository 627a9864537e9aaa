using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>One quest of a cascade event.</summary>
public class UiViewCascadeEventItem : UiView
{
    [Bound] public UiViewProgressRewardSlot Reward = null!;
    [Bound] public Label Number = null!;
    [Bound] public SceneObject MarkerEmpty = null!, MarkerProgress = null!, MarkerFilled = null!;

    /// <summary>Marks the quest as completed or not. The animation is only for quests that are completed while the player is watching.</summary>
    public void Fill(bool value, bool disableAnimation)
    {
        StepMarkers.Prepare(MarkerFilled, disableAnimation);
        (MarkerEmpty.IsActive, MarkerFilled.IsActive) = (!value, value);
        Reward.SetReached(value);
    }

    /// <summary>Shows the state of the quest. `index` is its own position, and `targetIndex` that of the current quest.</summary>
    public void Fill(int index, int targetIndex, bool disableAnimation)
    {
        StepMarkers.Prepare(MarkerFilled, disableAnimation);
        MarkerEmpty.IsActive = targetIndex < index;
        MarkerProgress.IsActive = index == targetIndex;
        MarkerFilled.IsActive = index < targetIndex;
        Reward.SetReached(index < targetIndex);
    }
}
