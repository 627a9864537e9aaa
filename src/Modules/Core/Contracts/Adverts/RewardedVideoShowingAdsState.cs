namespace Modules.General.Abstraction;

/// What a button for a rewarded video offers: nothing, the reward for the video, or the reward alone.
public enum RewardedVideoShowingAdsState { None, Rewarded, FreeReward }
