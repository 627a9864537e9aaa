using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewBuyCardPanel : UiView
{
    [Bound] public Button BuyButton = null!;
    [Bound] public Image CurrencyIcon = null!;
    [Bound] public Label CurrencyAmount = null!, CardAmount = null!;
}
