using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The shop for boosters that can be opened during a battle.</summary>
public class UiViewInGameShopBooster : UiView
{
    [Bound] public Button CloseButton = null!;
    [Bound] public UiViewShopBoosterCollection UiViewShopBoosterCollection = null!;
    [Bound] public CurrencyWidgetsPanel CurrencyWidgetsPanel = null!;
}
