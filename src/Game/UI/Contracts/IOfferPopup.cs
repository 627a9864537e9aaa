using Brakkel.Commerce;

namespace Brakkel.UI;

/// <summary>The popup that shows a current offer and sells it.</summary>
public interface IOfferPopup : IUiPresenter
{
    /// <summary>Called once, when the player closes the offer without buying it.</summary>
    Action? OnDeclined { get; set; }

    /// <summary>Whether the store knows the product of the offer.</summary>
    bool IsOfferReadyToShow(OfferModel offer);
    void ShowOffer(OfferModel offer, DateTime startDate);
}
