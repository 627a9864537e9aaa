using Brakkel.Engine;

namespace Brakkel.UI;

/// Boosters for sale in the middle of a battle.
public class UiViewInGameShopBooster : UiView
{
    [Bound] public Button CloseButton = null!;
    [Bound] public UiViewShopBoosterCollection UiViewShopBoosterCollection = null!;
    [Bound] public CurrencyWidgetsPanel CurrencyWidgetsPanel = null!;
}
