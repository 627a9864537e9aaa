using Brakkel.Composition;

namespace Brakkel.Meta;

/// <summary>Opens a pack and gives the card that is in it.</summary>
sealed class RandomCardPackRewardController(RewardsController rewardsController) : RewardsController.IRewardController
{
    public RewardData GiveReward(RewardData reward) => rewardsController.GiveReward(rewardsController.Unpack(reward))!;
}
