namespace Brakkel.UI;

/// <summary>The shop section that the button of a currency counter opens, and the maximum that the counter shows; 0 means no maximum.</summary>
public sealed class CurrencySettings(EShopSections shopSection)
{
    public EShopSections ShopSection => shopSection;
    public int MaxCount { get; set; }
}
