using Brakkel.Engine;

namespace Brakkel.UI;

/// There is too little of a currency; the shop has more.
public class UiViewPopupLackCurrency : UiViewCanvasGroup
{
    [Bound] public Label TextTitle = null!, TextDescription = null!, TextShop = null!;
    [Bound] public Image CurrencyIcon = null!;
    [Bound] public Button ButtonOk = null!, ButtonClose = null!;

    public sealed class Factory : ViewFactory<UiViewPopupLackCurrency>;
}
