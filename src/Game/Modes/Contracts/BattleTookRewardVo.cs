namespace Brakkel.Modes;

public class BattleTookRewardVo
{
    public string? BattlePassStepId;
    public bool IsPremiumReward;
}
