namespace Modules.Tarnlet.RewardsPool;

/// A place in a list of rewards.
public class RewardInfo
{
    /// Of an item in the catalogue.
    public string Id = "";
    /// Others are never handed out.
    public bool IsActive = true;
}
