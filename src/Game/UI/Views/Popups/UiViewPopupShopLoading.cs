namespace Brakkel.UI;

/// Lies over everything while the store is busy.
public class UiViewPopupShopLoading : UiViewCanvasGroup
{
    public sealed class Factory : ViewFactory<UiViewPopupShopLoading>;
}
