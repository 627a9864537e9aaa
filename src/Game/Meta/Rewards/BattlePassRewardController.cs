using Brakkel.Composition;
using Modules.Injection;

namespace Brakkel.Meta;

/// <summary>Passes the purchase on to the service of the battle pass, which gives everything that belongs to it.</summary>
sealed class BattlePassRewardController(SignalBus signalBus) : RewardsController.IRewardController
{
    public RewardData GiveReward(RewardData reward)
    {
        signalBus.Fire(new SignalBattlePassPurchase(reward.Subtype));
        return reward;
    }
}
