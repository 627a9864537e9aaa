using Brakkel.Composition;
using Brakkel.Meta;
using Modules.Injection;

namespace Brakkel.UI;

/// What the player has got flies before his eyes into the counters of the menu.
static class CurrencyFlights
{
    public static void LetFly(this SignalBus signalBus, IEnumerable<CurrencyVo> gains)
    {
        foreach (var gain in gains)
            signalBus.Fire(new SignalCurrencyStream(gain.Type, gain.Amount));
    }

    /// The money among them.
    public static void LetFly(this SignalBus signalBus, IEnumerable<RewardData> rewards)
    {
        foreach (var reward in rewards)
            if (reward.Type == RewardType.Currency)
                signalBus.Fire(new SignalCurrencyStream(reward.SubtypeAsCurrency, reward.Count));
    }
}
