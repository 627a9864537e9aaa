using Brakkel.Composition;
using Modules.Injection;

namespace Brakkel.Meta;

/// The pass itself knows what belongs to it.
sealed class BattlePassRewardController(SignalBus signalBus) : RewardsController.IRewardController
{
    public RewardData GiveReward(RewardData reward)
    {
        signalBus.Fire(new SignalBattlePassPurchase(reward.Subtype));
        return reward;
    }
}
