using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>An offer with more rewards than fit into its window. A second window lists all of them.</summary>
public class UiViewOfferPack : UiViewOffer
{
    [Bound] public Button AndMore = null!;
    [Bound] public SceneObject PackView = null!;
    [Bound] public RectTransform PackViewContainer = null!;
    [Bound] public Button PackViewCloseButton = null!;
    [Bound] public OfferRewardItemCollection PackRewardItemCollection = null!;
    [Bound] public Button BuyButtonInPackView = null!;
    [Bound] public Label PackPrice = null!, PackDiscount = null!, PackPriceWithOutDiscount = null!;
}
