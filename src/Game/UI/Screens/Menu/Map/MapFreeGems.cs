using Brakkel.Ads;
using R3;

namespace Brakkel.UI;

/// <summary>The button on the map that gives gems for watching an advert. Hidden while this isn't available.</summary>
sealed class MapFreeGems : IDisposable
{
    const string FreeGems = "get_reward_gems_ad_offer";

    readonly UiViewsMainMenuLocations view;
    readonly IAdOffersService adOffersService;
    readonly IDisposable click;

    public MapFreeGems(UiViewsMainMenuLocations view, IAdOffersService adOffersService)
    {
        (this.view, this.adOffersService) = (view, adOffersService);
        click = view.GetFreeGemsButton.Clicked.Subscribe(_ => adOffersService.ShowAdOfferPopupFlow(FreeGems, Refresh));
    }

    public void Refresh() => view.GetFreeGemsButton.SceneObject.IsActive = adOffersService.CheckOfferAvailable(FreeGems);

    public void Dispose() => click.Dispose();
}
