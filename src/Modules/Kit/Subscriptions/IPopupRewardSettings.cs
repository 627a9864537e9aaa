namespace Modules.Tarnlet.Subscriptions;

public interface IPopupRewardSettings
{
    /// <summary>The reward for one day.</summary>
    int RewardCount { get; }
    /// <summary>Called with the number of days for which the player has claimed the reward.</summary>
    Action<int>? ClaimCallback { get; }
}
