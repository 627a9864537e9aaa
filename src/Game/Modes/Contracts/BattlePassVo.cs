namespace Brakkel.Modes;

public class BattlePassVo
{
    public bool IsBattlePassActive;
    public string? BattlePassId;
    public int LastStepUnlockedAnalytics;
    public bool BattlePassFinishedAnalytics;
    /// <summary>The start of the season, in UTC.</summary>
    public DateTime ActivationDateTime;
    public string? LastProposedBattlePassProductId;
    public List<string> BattlePassSeasonPurchased = [];
    public Dictionary<string, List<BattleTookRewardVo>> BattleTookRewards = [];
}
