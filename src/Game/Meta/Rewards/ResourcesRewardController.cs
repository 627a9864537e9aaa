using Brakkel.Composition;

namespace Brakkel.Meta;

sealed class ResourcesRewardController(IPlayerResourceService resourceSerice) : RewardsController.IRewardController
{
    public RewardData GiveReward(RewardData reward)
    {
        resourceSerice.ApplyReward(new(reward.SubtypeAsCurrency, reward.Count));
        return reward;
    }
}
