namespace Modules.General.Abstraction;

/// Which events one analytics back-end is spared, and for how many players.
public class SamplingAbTestData : IAbTestData
{
    /// The share of players, in percent, who do not send these events.
    public virtual int SamplingDropPercent { get; set; } = 95;
    public virtual List<string> SamplingDropEvents { get; set; } = [.. FrequentEvents.Names];
}
