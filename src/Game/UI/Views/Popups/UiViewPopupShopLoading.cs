using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Covers everything while the store is busy.</summary>
public class UiViewPopupShopLoading : UiViewCanvasGroup
{
    [Bound] public Label TextCaption = null!;

    public sealed class Factory : ViewFactory<UiViewPopupShopLoading>;
}
