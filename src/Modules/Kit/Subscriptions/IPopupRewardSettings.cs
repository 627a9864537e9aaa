namespace Modules.Tarnlet.Subscriptions;

public interface IPopupRewardSettings
{
    /// Of one day.
    int RewardCount { get; }
    /// With the number of days that were claimed.
    Action<int>? ClaimCallback { get; }
}
