using Brakkel.Composition;

namespace Brakkel.Meta;

/// Opens the pack and gives what is in it.
sealed class RandomCardPackRewardController(RewardsController rewardsController) : RewardsController.IRewardController
{
    public RewardData GiveReward(RewardData reward) => rewardsController.GiveReward(rewardsController.Unpack(reward))!;
}
