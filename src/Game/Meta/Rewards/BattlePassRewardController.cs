using Brakkel.Composition;
using Modules.Injection;

namespace Brakkel.Meta;

/// <summary>Tells the service of the battle pass that this season was bought, which unlocks the season's premium rewards.</summary>
sealed class BattlePassRewardController(SignalBus signalBus) : RewardsController.IRewardController
{
    public RewardData GiveReward(RewardData reward)
    {
        signalBus.Fire(new SignalBattlePassPurchase(reward.Subtype));
        return reward;
    }
}
