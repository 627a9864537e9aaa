using Brakkel.Ads;
using Brakkel.Engine;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// <summary>Shows what the advert chest can contain, and how many of the required adverts the player has watched.</summary>
public sealed class UiViewAdChestInfoPresenter(UiSettings uiSettings, IChestDataService chestDataService, AdChestDataService adChestDataService, IPlayer player)
    : TransientUiPresenter<UiViewAdChestInfo.Factory, UiViewAdChestInfo>, IBackButtonHandler
{
    public void ShowAdChestReward(string chestId)
    {
        if (!IsShow())
            Show();
        View!.Transform.SetAsLastSibling();
        if (chestDataService.GetChestInfo(chestId) is { } chest)
            Fill(View, chest, player.CurrentChapter + 1);
        View.SetViewsProgress(adChestDataService.GetCurrentViews(), adChestDataService.GetRequiredViews());
    }

    public override void Show()
    {
        base.Show();
        var view = View!;
        view.EnableButtonEffects();
        view.CloseButton.Clicked.Subscribe(_ => Close()).AddTo(TransientDisposables!);
        view.FadeIn();
    }

    void Fill(UiViewAdChestInfo view, ChestInfo chest, int chapter)
    {
        view.ChestTitle.Text = Translate(chest.GetLocalizationKeyBy(chapter));
        view.AdChestIcon.Paint(chest.Icon);
        var reward = chest.FindChestRewardByChapter(chapter, isAdReward: true);
        int coins = reward.GetCurrency(ECurrencyType.Soft), gems = reward.GetCurrency(ECurrencyType.Hard);
        (view.SoftCurrencyContainer.IsActive, view.HardCurrencyContainer.IsActive) = (coins > 0, gems > 0);
        (view.SoftCurrencyAmount.Text, view.HardCurrencyAmount.Text) = ($"{coins}", $"{gems}");
        view.CardContainer.IsActive = true;
        ChestPromise.ShowCardRarityContainers(view.CardsRarityAmounts, null, chestDataService.GetCountCardRarity(chest, chapter, isAdReward: true), Localization);
    }

    void Close()
    {
        if (IsShow() && View!.TakeAnswer())
            View.FadeOut(uiSettings.DelayHideSeconds, Hide);
    }

    public bool OnBackButtonPressed()
    {
        Close();
        return true;
    }
}
