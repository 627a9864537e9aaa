using Brakkel.Composition;

namespace Brakkel.Meta;

/// <summary>Gives nothing, because the purchase itself is recorded and switches the adverts off.</summary>
sealed class NoAdsRewardController : RewardsController.IRewardController
{
    public RewardData GiveReward(RewardData reward) => reward;
}
