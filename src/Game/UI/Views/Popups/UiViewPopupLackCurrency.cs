using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Tells the player that they don't have enough of a currency, and offers to open the shop.</summary>
public class UiViewPopupLackCurrency : UiViewCanvasGroup
{
    [Bound] public Label TextTitle = null!, TextDescription = null!, TextShop = null!;
    [Bound] public Image CurrencyIcon = null!;
    [Bound] public Button ButtonOk = null!, ButtonClose = null!;

    public sealed class Factory : ViewFactory<UiViewPopupLackCurrency>;
}
