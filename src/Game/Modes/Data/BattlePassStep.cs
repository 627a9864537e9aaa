using Brakkel.Composition;

namespace Brakkel.Modes;

public class BattlePassStep
{
    public string battlePassStepId = "";
    public int countMedals;
    /// For the medals that are missing.
    public int hardPrice;
    public List<RewardData> battlePassStandardRewards = [];
    public List<RewardData> battlePassPremiumRewards = [];
    /// Beyond the last: without premium rewards.
    public bool isAdditional;
}
