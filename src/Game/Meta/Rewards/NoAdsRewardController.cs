using Brakkel.Composition;

namespace Brakkel.Meta;

/// Whoever has bought it sees no more adverts: the purchase itself is remembered, there is nothing to give.
sealed class NoAdsRewardController : RewardsController.IRewardController
{
    public RewardData GiveReward(RewardData reward) => reward;
}
