namespace Modules.Tarnlet.RewardsPool;

/// What players were promised, got and passed over. It is stored as it stands, under these names.
public class RewardsPoolSavedData
{
    /// By meta.
    public Dictionary<string, string> reserved = [], selected = [];
    /// In the order in which it happened; a reward may stand here more than once.
    public List<string> received = [], skipped = [];
    /// By meta: in which of the lists that it asked for last its reward was found.
    public Dictionary<string, int> loops = [];

    public string? GetReservedReward(string meta) => reserved.GetValueOrDefault(meta);

    public string? GetReservedMeta(string rewardId)
    {
        foreach (var (meta, id) in reserved)
            if (id == rewardId)
                return meta;
        return null;
    }

    public string? GetSelectedItem(string meta) => selected.GetValueOrDefault(meta);

    public int GetCurrentLoop(string meta) => loops.GetValueOrDefault(meta, -1);
}
