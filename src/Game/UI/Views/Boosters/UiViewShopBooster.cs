using Brakkel.Engine;

namespace Brakkel.UI;

/// Boosters for sale: one is chosen and described.
public class UiViewShopBooster : UiView
{
    [Bound] public Button CloseButton = null!, BuyButton = null!;
    [Bound] public Label BuyButtonText = null!, AvailableText = null!, HeaderText = null!, DescriptionText = null!;
    [Bound] public UiViewShopBoosterCollection UiViewShopBoosterCollection = null!;
    [Bound] public CurrencyWidgetsPanel CurrencyWidgetsPanel = null!;
    /// The chosen one.
    [Bound] public UiViewShopBoosterItem UiViewShopBoosterItem = null!;
    [Bound] public CanvasGroup CanvasGroup = null!;
}
