using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The popup that sells the premium battle pass and lists the premium rewards of the season.</summary>
public class UiViewBattlePassOffer : UiViewCanvasGroup
{
    static readonly int active = Animator.Id("Active");

    [Bound] public Label DescriptionPremiumBattlePass = null!, GetPremiumDescription = null!;
    [Bound] public Button BuyBattlePass = null!, HideButton = null!, InfoButton = null!, HideInfoButton = null!;
    [Bound] public OfferRewardItemCollection PremiumRewardCollection = null!;
    [Bound] public List<UiViewBattlePassAdditionalRewardInfo> uiViewBattlePassAdditionalRewardInInfoDialog = [], uiViewBattlePassAdditionalRewardInOffer = [];
    [Bound] Label battlePassPrice = null!;
    [Bound] Animator battlePassAnimator = null!;
    [Bound] Label timerExpired = null!;
    [Bound] SceneObject saleBadge = null!;
    [Bound] Label saleAmount = null!, salePrice = null!, priceInSaleContainer = null!;
    [Bound] SceneObject saleContainer = null!, usualPriceContainer = null!;

    public void SetPrice(string price)
    {
        SetSale(false);
        battlePassPrice.Text = price;
    }

    public void SetPriceWithSale(string price, string salePrice, string saleAmount)
    {
        SetSale(true);
        (priceInSaleContainer.Text, this.salePrice.Text, this.saleAmount.Text) = (price, salePrice, saleAmount);
    }

    void SetSale(bool isSale) => (saleBadge.IsActive, saleContainer.IsActive, usualPriceContainer.IsActive) = (isSale, isSale, !isSale);

    public void ShowInfoPopup() => battlePassAnimator.SetBool(active, true);
    public void HideInfoPopup() => battlePassAnimator.SetBool(active, false);
    public void SetTimer(string text) => timerExpired.Text = text;
}
