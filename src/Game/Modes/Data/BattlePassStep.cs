using Brakkel.Composition;

namespace Brakkel.Modes;

public class BattlePassStep
{
    public string battlePassStepId = "";
    public int countMedals;
    /// <summary>The price in gems for the missing medals.</summary>
    public int hardPrice;
    public List<RewardData> battlePassStandardRewards = [];
    public List<RewardData> battlePassPremiumRewards = [];
    /// <summary>Whether the step comes after the regular ones. Additional steps have no premium rewards.</summary>
    public bool isAdditional;
}
