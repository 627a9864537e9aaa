using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The shop for boosters, with a description of the selected one.</summary>
public class UiViewShopBooster : UiView
{
    [Bound] public Button CloseButton = null!, BuyButton = null!;
    [Bound] public Label BuyButtonText = null!, AvailableText = null!, HeaderText = null!, DescriptionText = null!;
    [Bound] public UiViewShopBoosterCollection UiViewShopBoosterCollection = null!;
    [Bound] public CurrencyWidgetsPanel CurrencyWidgetsPanel = null!;
    /// <summary>The selected booster.</summary>
    [Bound] public UiViewShopBoosterItem UiViewShopBoosterItem = null!;
    [Bound] public CanvasGroup CanvasGroup = null!;
}
