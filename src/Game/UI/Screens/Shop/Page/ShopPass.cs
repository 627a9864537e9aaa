using Brakkel.Commerce;
using Brakkel.Engine;
using Brakkel.Modes;
using R3;

namespace Brakkel.UI;

/// <summary>The battle pass of the current season in the shop, visible while it is for sale.</summary>
sealed class ShopPass(UiViewShop view, BattlePassService battlePassService, IIAPController iapController, UiViewBattlePassOfferPresenter offerPresenter)
{
    UiViewShopBattlePassPanel Panel => view.UiViewShopBattlePassPanel;

    public void Init()
    {
        Panel.BuyBattlePassButton.Clicked.Subscribe(_ => offerPresenter.Show()).AddTo(view);
        Observable.Merge(battlePassService.OnBattlePassPurchased, battlePassService.OnBattlePassActivated, battlePassService.OnBattlePassDeactivated)
            .Subscribe(_ => ConfigurePriceAndVisibility()).AddTo(view);
        ConfigurePriceAndVisibility();
    }

    public void ConfigurePriceAndVisibility()
    {
        bool isForSale = battlePassService.IsBattlePassAvailableToBuy();
        view.BattlePassContainer.IsActive = isForSale;
        if (!isForSale)
        {
            Panel.SetPanelDeactivated();
            return;
        }
        Panel.SetPanelActiveToBuy();
        Panel.SetExpiredTime(battlePassService.GetExpiredTimeCurrentBattlePassString().Trim());
        var season = battlePassService.CurrentBattlePassModel!;
        string usual = season.StoreProductId, today = season.GetStoreProductId(battlePassService.BattlePassVo.ActivationDateTime);
        if (today == usual)
            Panel.SetPrice(PriceOf(usual));
        else
            Panel.SetPrice(PriceOf(usual), PriceOf(today));

        string PriceOf(string product) => iapController.GetStoreItem(product).GetCustomLocalizedPrice();
    }
}
