using Brakkel.Engine;

namespace Brakkel.UI;

/// One look of the offer window.
public class UiViewOffer : UiViewCanvasGroup
{
    [Bound] public Button BuyButton = null!, ButtonClose = null!;
    [Bound] public Label Price = null!;
    [Bound] public OfferRewardItemCollection OfferRewardItemCollection = null!;
    [Bound] public Label Discount = null!, PriceWithOutDiscount = null!, TimerText = null!;
    /// Gone where the offer has no end.
    [Bound] public SceneObject TimerContainer = null!;
    [Bound] public Image BackImage = null!;
    [Bound] public Label OfferTittle = null!;
}
