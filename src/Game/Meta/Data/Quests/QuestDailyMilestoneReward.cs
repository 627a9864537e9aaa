using Brakkel.Composition;

namespace Brakkel.Meta;

/// <summary>The rewards for collecting a number of medals in one day.</summary>
public class QuestDailyMilestoneReward
{
    public int RequiredCount;
    public List<RewardData> Rewards = [];
}
