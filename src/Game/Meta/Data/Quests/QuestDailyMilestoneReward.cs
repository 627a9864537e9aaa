using Brakkel.Composition;

namespace Brakkel.Meta;

/// What so many medals of one day give.
public class QuestDailyMilestoneReward
{
    public int RequiredCount;
    public List<RewardData> Rewards = [];
}
