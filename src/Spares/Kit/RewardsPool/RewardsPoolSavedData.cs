namespace Modules.Tarnlet.RewardsPool;

/// <summary>Which rewards are reserved, received and skipped. The names of the fields are part of the saved data.</summary>
public class RewardsPoolSavedData
{
    /// <summary>The reserved reward and the selected item of each meta.</summary>
    public Dictionary<string, string> reserved = [], selected = [];
    /// <summary>In chronological order. A reward can appear more than once.</summary>
    public List<string> received = [], skipped = [];
    /// <summary>For each meta, the index of the list in which its last reward was found, among the lists of that request.</summary>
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
