namespace Modules.Tarnlet.Subscriptions;

public interface IPopupRewardSettings
{
    /// <summary>The amount that the player gets for each day.</summary>
    int RewardCount { get; }
    /// <summary>Called with the number of days for which the player has claimed the reward.</summary>
    Action<int>? ClaimCallback { get; }
}
