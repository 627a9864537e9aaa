using Brakkel.Commerce;
using Brakkel.Composition;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// <summary>Asks the player to confirm before coins or gems are spent on a card or a pack.</summary>
public sealed class UiViewShopConfirmBuyPresenter(ICardsDataService cardsDataService, IconSettings iconSettings, UiViewPopupCardInfoPresenter cardInfoPresenter)
    : TransientUiPresenter<UiViewConfirmBuy.Factory, UiViewConfirmBuy>, IBackButtonHandler
{
    ConfirmBuyModel confirmBuyModel = null!;

    public void ShowConfirm(ConfirmBuyModel model)
    {
        confirmBuyModel = model;
        if (!IsShow())
            Show();
        if (model.Card is { } card)
            ShowCard(View!, card);
        else if (model.ShopItemInfo is { } pack)
            View!.ShowSoftReward(pack.Icon, pack.Reward.Amount, pack.Price.Amount, Translate(pack.Id + "_Title"), iconSettings.GetCurrencyShopIcon(pack.Price.Type));
    }

    public override void Show()
    {
        base.Show();
        var view = View!;
        view.EnableButtonEffects();
        view.CloseButton.Clicked.Subscribe(_ => Close(null)).AddTo(TransientDisposables!);
        view.BuyButton.Clicked.Subscribe(_ => Close(confirmBuyModel.OnBuyButtonClick)).AddTo(TransientDisposables!);
        view.CardInfoButton.Clicked.Where(_ => confirmBuyModel.IsCard)
            .Subscribe(_ => cardInfoPresenter.Show(PopupCardInfoModel.CreatePopupCardInfo(confirmBuyModel.Card!.CardId))).AddTo(TransientDisposables!);
        view.Transform.SetAsLastSibling();
        view.FadeIn();
    }

    void ShowCard(UiViewConfirmBuy view, DailyDealsCardDataVo deal)
    {
        var card = cardsDataService.GetCardInfo(deal.CardId);
        view.ShowCard(card, deal.Count, deal.Price!.Amount, iconSettings.GetCurrencyShopIcon(deal.Price.Type), DataHub.Instance.Ui.CardsPrefix, Localization.CardRarity(card.Rarity));
        view.Tittle.Text = Localization.CardTitle(card.Id);
        view.ShopSlotCardItem.SetShardsProgress(cardsDataService.GetShardsCount(card.Id), DataHub.Instance.Heroes.GetUpgradeInfoForLevel(card.Id, deal.Level + 1)?.Shards ?? 0);
    }

    /// <summary>Closes the popup, then calls `answer`. Only the player's first answer counts.</summary>
    void Close(Action? answer)
    {
        if (IsShow())
            View!.Dismiss(() => HideWithAnimation(answer));
    }

    public bool OnBackButtonPressed()
    {
        Close(null);
        return true;
    }
}
