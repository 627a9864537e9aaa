namespace Modules.General.Abstraction;

/// What subscribers get for each day.
public interface ISubscriptionRewardManager
{
    /// Those that have passed since the last claim.
    int SubscriptionDaysForReward { get; }
    void ClaimReward();
}
