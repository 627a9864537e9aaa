namespace Modules.Tarnlet.RewardsPool;

/// Hands out collectible things in the designers' order, none of them twice. A "meta" is whoever gives them to the player: a daily gift,
/// a chest, a place in a gallery. What it was promised stays promised until the player gets it or passes it over.
public interface IRewardsPool
{
    /// By name. Setting it overrules the designers' lists for this run.
    IReadOnlyDictionary<string, List<RewardInfo>> Rewards { get; set; }
    IReadOnlyDictionary<string, PoolSettings> PoolsList { get; }
    /// They count as received. Setting it overrules the designers' for this run.
    List<string> InitiallyOpenedRewardsIds { get; set; }

    List<RewardInfo> GetReceivedRewards(string[] listNames);

    /// One for each meta, all but the first from the same list; null without any meta or list.
    RewardInfo?[]? GetNextRewards(string[] listNames, bool dontReserve, params string[] metas);

    /// A meta goes through its lists in turn, one reward from each.
    RewardInfo? GetNextReward(string meta, string[] listNames, bool skipReserved = false, bool dontReserve = false);
    RewardInfo? GetNextReward(string meta, string listName, bool skipReserved = false, bool dontReserve = false);

    /// Looking is not free: it may drop a promise that no longer stands, bring back what was skipped, and go on to another list.
    bool HasRewardFor(string meta, string listName);
    bool HasRewardFor(string meta, string[] listNames);

    bool IsReceived(string id);
    bool CanBeReceived(RewardInfo reward);
    void MarkAsReceived(string id);
    /// Once; it may have been received more often.
    void MarkAsNotReceived(string id);
    void MarkAllAsNotReceived();

    void ReserveReward(string meta, string id);
    void UnreserveReward(string id);

    string? GetSelectedItem(string meta);
    void SetSelectedItem(string meta, string id);

    void SetPoolFromAbTest(Dictionary<string, List<RewardInfo>> lists);
}
