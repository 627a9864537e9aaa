using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Tarnlet.RVButtons;

/// <summary>A rewarded-video button that shows a larger button for declining when the placement offers no reward.</summary>
public class CompositeRewardVideoButton : RewardVideoButtonWithChoices
{
    Button? compositeSkipButton;
    SceneObject? compositeSkipButtonComponent;

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        compositeSkipButton.Connect(SkipButton_OnClick);
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        compositeSkipButton.Disconnect(SkipButton_OnClick);
    }

    public override void SetInteractable(bool isInteractable)
    {
        base.SetInteractable(isInteractable);
        compositeSkipButton.SetInteractable(isInteractable);
    }

    protected override void ShowLayouts(RewardedVideoShowingAdsState state)
    {
        base.ShowLayouts(state);
        secondaryButtonComponent.Switch(state == RewardedVideoShowingAdsState.Rewarded);
        compositeSkipButtonComponent.Switch(state == RewardedVideoShowingAdsState.None);
    }
}
