/*
 * Picks the next reward for a meta from named lists and keeps the choice in saved data. A request
 * with several lists decides the order in which to try them and hands each to the request for one
 * list, which reserves what it finds. When a list has nothing to give, TryFree releases skipped or
 * reserved rewards and the search repeats. Changes to the saved state are made on Data and must be
 * followed by Save.
 */
using Brakkel.Core;
using Brakkel.Engine;
using Modules.Platform;
using Modules.Tarnlet.ContentDatabase;

namespace Modules.Tarnlet.RewardsPool;

/// <summary>The standard rewards pool. All pools of the program share the same saved data.</summary>
[InitQueueService(700, typeof(IRewardsPool))]
public class RewardsPool : DataAsset, IRewardsPool
{
    const string DataMainLeaf = "prize_pool", SavedDataLeaf = "saved_data", SavedDataPath = DataMainLeaf + "." + SavedDataLeaf;

    Dictionary<string, List<RewardInfo>> rewards = [];
    Dictionary<string, PoolSettings> poolsSettings = [];
    List<string> initiallyOpenedRewardsIds = [];

    /// <summary>
    /// While an override is set, it replaces the pool's own lists completely; nothing is merged.
    /// </summary>
    IReadOnlyDictionary<string, List<RewardInfo>>? rewardsOverride;
    List<string>? initiallyOpenedRewardsIdsOverride;
    IContentDatabase? contentDatabase;

    public IReadOnlyDictionary<string, List<RewardInfo>> Rewards { get => rewardsOverride ?? rewards; set => rewardsOverride = value; }
    public IReadOnlyDictionary<string, PoolSettings> PoolsList => poolsSettings;
    public List<string> InitiallyOpenedRewardsIds { get => initiallyOpenedRewardsIdsOverride ?? initiallyOpenedRewardsIds; set => initiallyOpenedRewardsIdsOverride = value; }

    public void SetPoolFromAbTest(Dictionary<string, List<RewardInfo>> lists) => Rewards = lists;

    static RewardsPoolSavedData Data => DataStateService.Instance.Get(SavedDataPath, new RewardsPoolSavedData());
    /// <summary>
    /// Data is fetched again here, so a change is saved only if Get returns the very object that
    /// was changed.
    /// </summary>
    static void Save() => DataStateService.Instance.Set(SavedDataPath, Data, isWriteToPrefs: true);

    /// <summary>
    /// Looks only at recorded ids, so initially opened and premium rewards are left out unless they
    /// were also marked as received.
    /// </summary>
    public List<RewardInfo> GetReceivedRewards(string[] listNames) =>
        [.. listNames.SelectMany(name => Rewards[name]).Where(static r => Data.received.Contains(r.Id))];

    public RewardInfo?[]? GetNextRewards(string[] listNames, bool dontReserve, params string[] metas)
    {
        if (metas.Length == 0 || listNames.Length == 0)
            return null;
        var next = new RewardInfo?[metas.Length];
        next[0] = GetNextReward(metas[0], listNames);
        if (next[0] is null)
            return next;
        // The first request has settled the current list, and the other metas draw from that one.
        // Each reservation keeps the next meta off the same reward while others are free.
        string listName = CurrentList(metas[0], listNames);
        for (int i = 1; i < metas.Length; i++)
            next[i] = GetNextReward(metas[i], listName);
        // The reservations keep the metas apart during the loop, so they can be dropped only once
        // the array is filled.
        if (dontReserve)
            foreach (var reward in next)
                if (reward is not null)
                    UnreserveReward(reward.Id);
        return next;
    }

    /// <summary>
    /// Clamping covers a meta without a saved index and an array shorter than last time: with three
    /// lists, -1 gives 0 and 5 gives 2.
    /// </summary>
    static string CurrentList(string meta, string[] listNames) => listNames[Math.Clamp(Data.GetCurrentLoop(meta), 0, listNames.Length - 1)];

    public RewardInfo? GetNextReward(string meta, string[] listNames, bool skipReserved = false, bool dontReserve = false)
    {
        if (listNames.Length == 0)
            return null;
        // If the reserved reward is skipped or no longer in the list, this call takes another one from the same list.
        // All lists are searched below, but only when that list has none left.
        if (Data.GetReservedReward(meta) is not null && GetNextReward(meta, CurrentList(meta, listNames), skipReserved, dontReserve) is { } promised)
            return promised;
        int start = Data.GetCurrentLoop(meta) + 1;
        if (start >= listNames.Length)
            start = 0;
        // Goes forward to the end, then backward from the list before the start. With four lists
        // and a saved index of 1, start is 2 and the order is 2, 3, 1, 0.
        foreach (int i in Enumerable.Range(start, listNames.Length - start).Concat(Enumerable.Range(0, start).Reverse()))
            if (GetNextReward(meta, listNames[i], skipReserved, dontReserve) is { } next)
            {
                Data.loops[meta] = i;
                Save();
                return next;
            }
        return null;
    }

    public RewardInfo? GetNextReward(string meta, string listName, bool skipReserved = false, bool dontReserve = false)
    {
        if (!Rewards.TryGetValue(listName, out var list))
            throw new KeyNotFoundException($"List {listName} not found in prizes pool.");
        if (Data.GetReservedReward(meta) is { } reserved)
        {
            if (skipReserved)
                Data.skipped.Add(reserved);
            else if (list.Find(r => r.Id == reserved) is { } promised)
                return promised;
            // Clearing the reservation before the search keeps the retry below from adding the
            // same id to the skipped ones again.
            Data.reserved.Remove(meta);
            Save();
        }
        // Rewards reserved for another meta are passed over; an unreserved one counts as this
        // meta's own.
        if (list.Find(r => CanBeReceived(r) && (Data.GetReservedMeta(r.Id) ?? meta) == meta) is { } next)
        {
            if (!dontReserve)
                ReserveReward(meta, next.Id);
            return next;
        }
        // Each retry follows the removal of a skip or a reservation, so the recursion ends when
        // the list has neither.
        return TryFree(list) ? GetNextReward(meta, listName, skipReserved, dontReserve) : null;
    }

    /// <summary>Makes skipped rewards available again. If there are none, releases the first reward that is reserved for another meta.</summary>
    bool TryFree(List<RewardInfo> list)
    {
        if (list.Exists(static r => Data.skipped.Contains(r.Id)))
        {
            foreach (var reward in list)
                Data.skipped.Remove(reward.Id);
            Save();
            return true;
        }
        if (list.Find(static r => Data.GetReservedMeta(r.Id) is not null) is not { } taken)
            return false;
        UnreserveReward(taken.Id);
        return true;
    }

    public bool HasRewardFor(string meta, string listName) => GetNextReward(meta, listName, dontReserve: true) is not null;
    public bool HasRewardFor(string meta, string[] listNames) => GetNextReward(meta, listNames, dontReserve: true) is not null;

    public bool IsReceived(string id) => Data.received.Contains(id) || InitiallyOpenedRewardsIds.Contains(id) || IsPremium(id);
    public bool CanBeReceived(RewardInfo reward) => reward.IsActive && !IsReceived(reward.Id) && !Data.skipped.Contains(reward.Id);

    /// <summary>
    /// Without a database, or without an entry for the id, the reward counts as not premium.
    /// </summary>
    bool IsPremium(string id) => (contentDatabase ??= Services.GetService<IContentDatabase>())?.Get(id) is { IsPremium: true };

    public void MarkAsReceived(string id)
    {
        // A reward left reserved would be returned to its meta again, because a reservation is
        // honoured without asking CanBeReceived.
        UnreserveReward(id);
        Data.received.Add(id);
        Save();
    }

    public void MarkAsNotReceived(string id)
    {
        Data.received.Remove(id);
        Save();
    }

    public void MarkAllAsNotReceived()
    {
        Data.received.Clear();
        Save();
    }

    public void ReserveReward(string meta, string id)
    {
        Data.reserved[meta] = id;
        Save();
    }

    public void UnreserveReward(string id)
    {
        if (Data.GetReservedMeta(id) is not { } meta)
            return;
        Data.reserved.Remove(meta);
        Save();
    }

    public string? GetSelectedItem(string meta) => Data.GetSelectedItem(meta);

    public void SetSelectedItem(string meta, string id)
    {
        Data.selected[meta] = id;
        Save();
    }
}
