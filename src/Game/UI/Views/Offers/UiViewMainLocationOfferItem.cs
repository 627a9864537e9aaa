using Brakkel.Engine;

namespace Brakkel.UI;

/// An offer that waits on the map until its time is up.
public class UiViewMainLocationOfferItem : UiView
{
    [Bound] public Image Background = null!, Icon = null!;
    [Bound] public Label RemainingDateTimeText = null!;
    [Bound] public Button OfferButton = null!;

    public DateTime ExpiredDateTime { get; set; }
    public string OfferId { get; set; } = "";
}
