using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Offers tickets for gems or for watching an advert.</summary>
public class UiViewPopupBuyTickets : UiViewCanvasGroup
{
    [Bound] public Label Title = null!, SubTitle = null!;
    [Bound] public Label Price = null!, RewardCount = null!, RewardAdsCount = null!;
    [Bound] public Button ButtonBuy = null!, ButtonViewAd = null!;
    [Bound] public CanvasGroup ButtonViewAdCanvasGroup = null!;
    /// <summary>The cross, and the area around the window. Both close the popup.</summary>
    [Bound] public Button ButtonClose = null!, ButtonBack = null!;
    [Bound] public Image Icon = null!;

    public void SetAdAvailability(bool value)
    {
        ButtonViewAd.IsInteractable = value;
        ButtonViewAdCanvasGroup.Alpha = value ? 1 : 0.5f;
    }

    public sealed class Factory : ViewFactory<UiViewPopupBuyTickets>;
}
