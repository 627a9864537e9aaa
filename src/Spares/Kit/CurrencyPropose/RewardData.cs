namespace Modules.Tarnlet.CurrencyPropose;

/// <summary>The contents of a store bundle.</summary>
public class RewardData
{
    public string storeId = "";
    public CurrencyReward[] currencyData = [];
}
