using Brakkel.Meta;
using Brakkel.UI;
using R3;

namespace Brakkel.Commerce;

/// Sells a hero while the player chooses one.
public interface IHeroOfferService
{
    /// The card that the player has received.
    Observable<CardVo> OnOfferPurchased { get; }
    /// Null while there is nothing to offer.
    HeroOfferModel? GetHeroOffer();
    /// Fills in the prices.
    void InitStoreItem(UiViewHeroOffer view, HeroOfferModel offer);
    void OnBuyButtonClick();
    /// How long the offer lasts.
    string GetTimeString();
}
