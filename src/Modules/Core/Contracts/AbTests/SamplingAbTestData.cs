namespace Modules.General.Abstraction;

/// <summary>The events that one analytics service doesn't get from some of the players.</summary>
public class SamplingAbTestData : IAbTestData
{
    /// <summary>The percentage of players from whom these events are not sent.</summary>
    public virtual int SamplingDropPercent { get; set; } = 95;
    public virtual List<string> SamplingDropEvents { get; set; } = [.. FrequentEvents.Names];
}
