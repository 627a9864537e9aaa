using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The panel that sells the battle pass in the shop.</summary>
public class UiViewShopBattlePassPanel : UiView
{
    [Bound] public Button BuyBattlePassButton = null!;
    [Bound] Label timerText = null!, priceText = null!;
    [Bound] SceneObject containerWithoutSale = null!, containerWithSale = null!;
    [Bound] Label saleContainerPriceText = null!, saleContainerSalePriceText = null!;

    public void SetPanelActiveToBuy() => BuyBattlePassButton.IsOn = true;
    public void SetPanelDeactivated() => BuyBattlePassButton.IsOn = false;
    public void SetExpiredTime(string text) => timerText.Text = text;

    public void SetPrice(string price)
    {
        SetSale(false);
        priceText.Text = price;
    }

    public void SetPrice(string price, string salePrice)
    {
        SetSale(true);
        (saleContainerPriceText.Text, saleContainerSalePriceText.Text) = (price, salePrice);
    }

    void SetSale(bool isSale) => (containerWithSale.IsActive, containerWithoutSale.IsActive) = (isSale, !isSale);
}
