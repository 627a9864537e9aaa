namespace Brakkel.UI;

/// Where a counter's button leads, and how much of the currency there can be; 0 is any amount.
public sealed class CurrencySettings(EShopSections shopSection)
{
    public EShopSections ShopSection => shopSection;
    public int MaxCount { get; set; }
}
