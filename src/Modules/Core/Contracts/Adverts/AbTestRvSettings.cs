namespace Modules.General.Abstraction;

/// <summary>What a rewarded-video button offers at each player level.</summary>
public class AbTestRvSettings
{
    /// <summary>The offers for the first levels, starting with level 1.</summary>
    public RewardedVideoShowingAdsState[] RewardedMain { get; set; } =
        [RewardedVideoShowingAdsState.None, RewardedVideoShowingAdsState.FreeReward, RewardedVideoShowingAdsState.None, RewardedVideoShowingAdsState.Rewarded];
    /// <summary>The offers for all later levels, repeated in a loop.</summary>
    public RewardedVideoShowingAdsState[] RewardedLoop { get; set; } = [RewardedVideoShowingAdsState.Rewarded, RewardedVideoShowingAdsState.None];
    public float RewardValue { get; set; } = 50;
}
