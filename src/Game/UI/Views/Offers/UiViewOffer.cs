using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>One design of the offer popup.</summary>
public class UiViewOffer : UiViewCanvasGroup
{
    [Bound] public Button BuyButton = null!, ButtonClose = null!;
    [Bound] public Label Price = null!;
    [Bound] public OfferRewardItemCollection OfferRewardItemCollection = null!;
    [Bound] public Label Discount = null!, PriceWithOutDiscount = null!, TimerText = null!;
    /// <summary>Hidden when the offer has no end.</summary>
    [Bound] public SceneObject TimerContainer = null!;
    [Bound] public Image BackImage = null!;
    [Bound] public Label OfferTittle = null!;
}
