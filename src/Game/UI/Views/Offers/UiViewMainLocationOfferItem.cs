using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The button of an offer on the map, visible until the offer ends or is bought.</summary>
public class UiViewMainLocationOfferItem : UiView
{
    [Bound] public Image Background = null!, Icon = null!;
    [Bound] public Label RemainingDateTimeText = null!;
    [Bound] public Button OfferButton = null!;

    public DateTime ExpiredDateTime { get; set; }
    public string OfferId { get; set; } = "";
}
