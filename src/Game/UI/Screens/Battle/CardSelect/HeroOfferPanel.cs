using Brakkel.Commerce;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// <summary>The hero on sale for real money, below the heroes to choose from. Hidden while there is no such offer.</summary>
sealed class HeroOfferPanel(UIViewCardHeroSelect panel, IHeroOfferService heroOfferService)
{
    HeroOfferModel? heroOffer;

    public Observable<CardVo> Bought => heroOfferService.OnOfferPurchased.Do(_ => Put(null));

    public void Buy() => heroOfferService.OnBuyButtonClick();

    public void Show()
    {
        Put(heroOfferService.GetHeroOffer());
        if (heroOffer is null)
            return;
        panel.InitHeroOffer(heroOffer.HeroIcon);
        heroOfferService.InitStoreItem(panel.HeroOffer, heroOffer);
        ShowTime();
    }

    void Put(HeroOfferModel? offer) => panel.HeroOffer.SceneObject.IsActive = (heroOffer = offer) is not null;

    /// <summary>Updates the remaining time of the offer. Called once a second.</summary>
    public void ShowTime()
    {
        if (heroOffer is not null)
            panel.HeroOffer.TimerText.Text = heroOfferService.GetTimeString();
    }
}
