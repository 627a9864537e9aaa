namespace Modules.General.Abstraction;

/// What rewarded videos offer to players of each level.
public class AbTestRvSettings
{
    /// For the first levels, one after another.
    public RewardedVideoShowingAdsState[] RewardedMain { get; set; } =
        [RewardedVideoShowingAdsState.None, RewardedVideoShowingAdsState.FreeReward, RewardedVideoShowingAdsState.None, RewardedVideoShowingAdsState.Rewarded];
    /// For the levels after those, over and over.
    public RewardedVideoShowingAdsState[] RewardedLoop { get; set; } = [RewardedVideoShowingAdsState.Rewarded, RewardedVideoShowingAdsState.None];
    public float RewardValue { get; set; } = 50;
}
