using Brakkel.Ads;
using Brakkel.Analytics;
using Brakkel.Commerce;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Modules.General.Abstraction;
using Modules.Injection;
using R3;

namespace Brakkel.UI;

/// A chest in its slot: what may be in it, and the ways to open it. One lock at a time can open; adverts and gems make it faster.
public sealed class UiViewsActivatedChestInfoPresenter(
    IChestDataService chestDataService, SkipChestTimeDataService skipChestTimeDataService, RewardGiver rewardGiver, ShowRewardsService showRewardsService, AdManagerProvider adManager,
    IPlayerResourceService playerResourceService, IPopupWindowController popupWindowController, BrakkelAbTestModel abTestModel,
    IPlayer player, SignalBus signalBus, IconSettings iconSettings, UiSettings uiSettings)
    : TransientUiPresenter<UiViewActivatedChestInfo.Factory, UiViewActivatedChestInfo>, IBackButtonHandler
{
    const int SecondsInMinutes = 60, PriceOfNothing = 999;
    const string AnalyticsPlacementName = "chest_open_speedup", ProductName = "chest_open_speedup";
    const string Unlocking = "chest_open_interstitial", SkipTime = "skip_chest_time_reward_video";
    const float FadeTime = 0.16f;

    Guid guid;
    EChestState currentState;
    bool isAdAsked;

    static ChestsData Table => DataHub.Instance.Chests;

    public void Open(Guid guid)
    {
        this.guid = guid;
        // It may just be fading away.
        if (IsShow() && View!.IsClosing)
            Hide();
        if (!IsShow())
            Show();
        View!.Transform.SetAsLastSibling();
        SetViewState(View);
    }

    public override void Show()
    {
        base.Show();
        isAdAsked = false;
        var view = View!;
        view.EnableButtonEffects();
        Listen(view.ButtonCloseBg, Close);
        Listen(view.ButtonUnlock, Unlock);
        Listen(view.RewardAdButton, WatchAd);
        Listen(view.OpenForHardButton, OpenNow);
        Streams.Interval(uiSettings.UiUpdateIntervalSeconds, realTime: true).Subscribe(_ => UpdateProgressState(view)).AddTo(TransientDisposables!);
        UiSounds.Play("popup_chest_appear");
        view.FadeIn();

        void Listen(Button button, Action action) => button.Clicked.Subscribe(_ => action()).AddTo(TransientDisposables!);
    }

    void SetViewState(UiViewActivatedChestInfo view)
    {
        currentState = chestDataService.GetChestState(guid);
        if (currentState is not (EChestState.Lock or EChestState.Progress) || Find() is not { } found)
            return;
        var (record, chest) = found;
        bool isLocked = currentState == EChestState.Lock, isBusy = isLocked && chestDataService.HasChestsInProgress(out _);
        view.TextTitle.Text = Translate(chest.GetLocalizationKeyBy(ChapterOf(record)));
        view.UnlockButton.IsActive = view.ButtonUnlock.SceneObject.IsActive = isLocked && !isBusy;
        view.OpenForHardButton.SceneObject.IsActive = !isLocked || isBusy;
        view.RewardAdButton.SceneObject.IsActive = !isLocked && !ShouldHideSkipAdButton(chest);
        view.TimerContainer.IsActive = true;
        view.AdSkipTime.Text = Translate("ChestSkipForHard", abTestModel.SkipChestTimeInMinutes);
        ShowTime(view);
        ShowPotentialReward(view, record, chest);
    }

    (ChestVo Record, ChestInfo Chest)? Find() => Find(guid);

    (ChestVo Record, ChestInfo Chest)? Find(Guid wanted) =>
        chestDataService.GetChestVoByGuid(wanted) is { } record && chestDataService.GetChestInfo(record.Id) is { } chest ? (record, chest) : null;

    int ChapterOf(ChestVo record) => record.Chapter < 1 ? player.CurrentChapter + 1 : record.Chapter;

    void ShowTime(UiViewActivatedChestInfo view)
    {
        bool isLocked = currentState == EChestState.Lock;
        view.TextTime.Text = Localization.TimeLeft(isLocked ? chestDataService.GetOpeningTime(guid) : chestDataService.GetRemainingOpenTime(guid));
        view.OpenForHardPrice.Text = $"{GetOpenHardPrice(isLocked)}";
    }

    void ShowPotentialReward(UiViewActivatedChestInfo view, ChestVo record, ChestInfo chest)
    {
        int chapter = ChapterOf(record);
        ChestPromise.ShowCoins(view.CurrencyContainer, view.TextCurrencyAmount, chest, chapter);
        view.ChestIconContainer.Paint(chest.Icon);
        view.CardsContainer.IsActive = true;
        ChestPromise.ShowCardRarityContainers(view.CardsRarityAmounts, view.TextCardsAmount, chestDataService.GetCountCardRarity(chest, chapter, isAdReward: false), Localization);
    }

    void UpdateProgressState(UiViewActivatedChestInfo view)
    {
        if (currentState != EChestState.Progress || view.IsClosing)
            return;
        if (chestDataService.GetChestState(guid) == EChestState.Progress)
            ShowTime(view);
        else
            Close();
    }

    bool ShouldHideSkipAdButton(ChestInfo chest) => skipChestTimeDataService.IsLimitReached() || chest.OpenTimeSeconds < Table.MinCountSecondsToShowSkipTimeButton;

    int GetOpenHardPrice(bool isLocked) => Find() is not { } found ? PriceOfNothing
        : isLocked ? found.Chest.OpenHardPrice : ChestPrice.OpenNow(chestDataService.GetRemainingOpenTime(guid), found.Chest);

    void Unlock()
    {
        if (isAdAsked)
            return;
        isAdAsked = true;
        var wanted = guid;
        AbstractMainMenuPage.AfterAdvert(Unlocking, () =>
        {
            isAdAsked = false;
            if (chestDataService.GetChestState(wanted) != EChestState.Lock || Find() is not { } found)
                return;
            chestDataService.Unlock(wanted);
            ServicesHub.Instance.EventsService.Tell(CustomEventName.ChestOpenTimerStart,
                new() { [CustomEventParamsName.ChestOpenTimerDuration] = $"{found.Chest.OpenTimeSeconds}", [CustomEventParamsName.ChestType] = found.Chest.Id });
            if (IsShow())
                SetViewState(View!);
        });
    }

    void WatchAd()
    {
        if (isAdAsked)
            return;
        isAdAsked = true;
        var wanted = guid;
        adManager.ShowAd(AdModule.RewardedVideo, SkipTime, result =>
        {
            isAdAsked = false;
            if (result == AdActionResultType.Success)
                SkipChestTime(wanted);
            else
                popupWindowController.ShowAdvertError();
        });
    }

    /// The player may look at another chest by now.
    void SkipChestTime(Guid wanted)
    {
        if (Find(wanted) is not { } found)
            return;
        chestDataService.SkipChestTime(abTestModel.SkipChestTimeInMinutes * SecondsInMinutes, wanted);
        if (ShouldHideSkipAdButton(found.Chest))
            skipChestTimeDataService.ReachLimit();
        if (IsShow() && guid == wanted)
        {
            View!.RewardAdButton.SceneObject.IsActive = !ShouldHideSkipAdButton(found.Chest);
            UpdateProgressState(View);
        }
        signalBus.Fire<SignalSaveGame>();
    }

    void OpenNow()
    {
        int price = GetOpenHardPrice(currentState == EChestState.Lock);
        if (!playerResourceService.HasResources(ECurrencyType.Hard, price, out _))
            popupWindowController.ShowPopupLackCurrency(iconSettings.GetCurrencySingleIcon(ECurrencyType.Hard), () => signalBus.Fire(new SignalShopShow(EShopSections.Hard)), null);
        else if (Find() is not null)
        {
            var given = rewardGiver.OpenSlot(guid);
            playerResourceService.RemoveCurrency(ECurrencyType.Hard, price);
            showRewardsService.Show(given, () => signalBus.LetFly(given.Money));
            PurchaseEventsHelper.SendIngamePurchaseAnalytics(ProductName, AnalyticsPlacementName);
            UiSounds.Play("ui_buy_common");
        }
        else
            return;
        Hide();
    }

    void Close() => View!.Dismiss(FadeTime, Hide);

    public bool OnBackButtonPressed()
    {
        Close();
        return true;
    }
}
