using Brakkel.Commerce;

namespace Brakkel.UI;

/// Shows an offer that runs, and sells it.
public interface IOfferPopup : IUiPresenter
{
    /// The player has closed it without buying; told once.
    Action? OnDeclined { get; set; }

    /// The store knows its product.
    bool IsOfferReadyToShow(OfferModel offer);
    void ShowOffer(OfferModel offer, DateTime startDate);
}
