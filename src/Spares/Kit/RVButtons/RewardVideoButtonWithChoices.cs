using Brakkel.Engine;
using Modules.General.Abstraction;
using R3;

namespace Modules.Tarnlet.RVButtons;

/// <summary>A button whose placement decides whether the player gets the reward for watching an advert, for free, or not at all.</summary>
public class RewardVideoButtonWithChoices : BaseRewardVideoButton
{
    Button? freeRewardButton;
    protected SceneObject? rewardButtonComponent, secondaryButtonComponent, freeRewardButtonComponent;

    protected RewardedVideoPlacementSettings placementSettings = new();

    /// <summary>The last argument is the reward that the placement gives.</summary>
    public event Action<RewardedVideoShowingAdsState, AdActionResultType, float>? OnRewardedVideoButtonShow;

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        freeRewardButton.Connect(FreeRewardButton_OnClick);
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        freeRewardButton.Disconnect(FreeRewardButton_OnClick);
    }

    public override void Initialize(string placement)
    {
        placementSettings = AdvertisingManager?.GetPlacementSettings(placement) ?? new();
        base.Initialize(placement);
    }

    public override void SetInteractable(bool isInteractable)
    {
        base.SetInteractable(isInteractable);
        freeRewardButton.SetInteractable(isInteractable);
    }

    protected override void ResetButtonCondition()
    {
        ShowLayouts(placementSettings.showAdsState);
        base.ResetButtonCondition();
    }

    protected virtual void ShowLayouts(RewardedVideoShowingAdsState state)
    {
        rewardButtonComponent.Switch(state == RewardedVideoShowingAdsState.Rewarded);
        secondaryButtonComponent.Switch(state != RewardedVideoShowingAdsState.FreeReward);
        freeRewardButtonComponent.Switch(state == RewardedVideoShowingAdsState.FreeReward);
    }

    protected override void OnRewardedVideoShow(AdActionResultType result)
    {
        base.OnRewardedVideoShow(result);
        OnRewardedVideoButtonShow?.Invoke(RewardedVideoShowingAdsState.Rewarded, result, placementSettings.reward);
    }

    protected virtual void FreeRewardButton_OnClick(Unit click) =>
        OnRewardedVideoButtonShow?.Invoke(RewardedVideoShowingAdsState.FreeReward, AdActionResultType.Success, placementSettings.reward);
}
