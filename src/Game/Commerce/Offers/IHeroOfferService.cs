using Brakkel.Meta;
using Brakkel.UI;
using R3;

namespace Brakkel.Commerce;

/// <summary>Offers a hero for real money while the player chooses one at the start of a level.</summary>
public interface IHeroOfferService
{
    /// <summary>Notifies when the player has bought a hero. The value is the hero's card.</summary>
    Observable<CardVo> OnOfferPurchased { get; }
    /// <summary>Returns the current offer, or null when there is none.</summary>
    HeroOfferModel? GetHeroOffer();
    /// <summary>Shows the prices of an offer in the view.</summary>
    void InitStoreItem(UiViewHeroOffer view, HeroOfferModel offer);
    void OnBuyButtonClick();
    /// <summary>Returns the remaining time of the offer as text.</summary>
    string GetTimeString();
}
