using Brakkel.Composition;
using Brakkel.Meta;
using Modules.Injection;

namespace Brakkel.UI;

/// <summary>Makes currency that the player has just received fly into the counters of the menu.</summary>
static class CurrencyFlights
{
    public static void LetFly(this SignalBus signalBus, IEnumerable<CurrencyVo> gains)
    {
        foreach (var gain in gains)
            signalBus.Fire(new SignalCurrencyStream(gain.Type, gain.Amount));
    }

    /// <summary>Makes the currencies among the rewards fly, and ignores all other rewards.</summary>
    public static void LetFly(this SignalBus signalBus, IEnumerable<RewardData> rewards)
    {
        foreach (var reward in rewards)
            if (reward.Type == RewardType.Currency)
                signalBus.Fire(new SignalCurrencyStream(reward.SubtypeAsCurrency, reward.Count));
    }
}
