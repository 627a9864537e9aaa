using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Tarnlet.CurrencyPropose;

public interface ICurrencyProposeSettings
{
    /// <summary>The currency of which the player has too little.</summary>
    string CurrencyType { get; }
    /// <summary>Not used by the popup itself, but available to the code that opens it.</summary>
    List<string> ExcludedCurrencyTypes { get; }
    Func<IPurchaseItemResult, bool>? OnPurchaseComplete { get; }

    string FindHeaderText(string currencyType);
    RewardData? GetRewardData(string storeId);
    List<RewardData> GetBankProposeRewardData(string currencyType);
    Sprite? FindProposeUiSprite(string id);
}
