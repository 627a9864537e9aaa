namespace Modules.General.Abstraction;

/// <summary>The rewards that subscribers get for each day.</summary>
public interface ISubscriptionRewardManager
{
    /// <summary>The number of days since the reward was last claimed.</summary>
    int SubscriptionDaysForReward { get; }
    void ClaimReward();
}
