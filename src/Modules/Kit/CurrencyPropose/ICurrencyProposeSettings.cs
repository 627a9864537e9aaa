using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Tarnlet.CurrencyPropose;

public interface ICurrencyProposeSettings
{
    /// The one of which the player has too little.
    string CurrencyType { get; }
    /// For the opener's own use.
    List<string> ExcludedCurrencyTypes { get; }
    Func<IPurchaseItemResult, bool>? OnPurchaseComplete { get; }

    string FindHeaderText(string currencyType);
    RewardData? GetRewardData(string storeId);
    List<RewardData> GetBankProposeRewardData(string currencyType);
    Sprite? FindProposeUiSprite(string id);
}
