using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Tarnlet.CurrencyPropose;

public class CurrencyProposeSettings : ICurrencyProposeSettings
{
    public HeaderData[] headerData = [];
    public ProposeRewardData[] proposeRewardData = [];
    public List<RewardData> rewardsData = [];

    public string CurrencyType { get; set; } = "";
    public List<string> ExcludedCurrencyTypes { get; set; } = [];
    public Func<IPurchaseItemResult, bool>? OnPurchaseComplete { get; set; }

    public string FindHeaderText(string currencyType) => Array.Find(headerData, h => h.types.Contains(currencyType))?.text ?? "";

    public RewardData? GetRewardData(string storeId)
    {
        var found = rewardsData.Find(r => r.storeId == storeId);
        if (found is null)
            CustomDebug.Log("Cannot find reward data. Store id : " + storeId);
        return found;
    }

    /// <summary>Returns the bundles that contain the currency and may be offered.</summary>
    public List<RewardData> GetBankProposeRewardData(string currencyType) => rewardsData.FindAll(r =>
        Array.Exists(r.currencyData, c => c.type == currencyType) && Array.Exists(proposeRewardData, p => p.id == r.storeId));

    public Sprite? FindProposeUiSprite(string id) => Array.Find(proposeRewardData, p => p.id == id)?.uiSprite;
}
