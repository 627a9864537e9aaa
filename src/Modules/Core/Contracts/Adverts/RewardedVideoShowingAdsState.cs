namespace Modules.General.Abstraction;

/// <summary>What a rewarded-video button offers: nothing, a reward for watching a video, or the reward for free.</summary>
public enum RewardedVideoShowingAdsState { None, Rewarded, FreeReward }
