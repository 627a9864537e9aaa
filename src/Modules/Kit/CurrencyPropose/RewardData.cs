namespace Modules.Tarnlet.CurrencyPropose;

/// What a bundle of the store holds.
public class RewardData
{
    public string storeId = "";
    public CurrencyReward[] currencyData = [];
}
