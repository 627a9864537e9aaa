using Brakkel.Composition;
using Modules.Injection;

namespace Brakkel.Meta;

sealed class ShardsRewardController(ICardsDataService cardsDataService, SignalBus signalBus) : RewardsController.IRewardController
{
    public RewardData GiveReward(RewardData reward)
    {
        cardsDataService.AddCardShards(reward.Subtype, reward.Count);
        signalBus.Fire<SignalSaveGame>();
        return reward;
    }
}
