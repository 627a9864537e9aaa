namespace Modules.Tarnlet.RewardsPool;

/// <summary>An entry in a list of rewards.</summary>
public class RewardInfo
{
    /// <summary>The id of the content item.</summary>
    public string Id = "";
    /// <summary>Whether the reward can be handed out.</summary>
    public bool IsActive = true;
}
