using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Meta;
using Modules.Injection;
using R3;

namespace Brakkel.UI;

/// <summary>Asks the player to rate the game. Five stars open the game's page in the store.</summary>
public sealed class UiViewPopupRateUsPresenter(IPlayer player, SignalBus signalBus, UiSettings uiSettings, IEventsService events)
    : TransientUiPresenter<UiViewPopupRateUs.Factory, UiViewPopupRateUs>, IBackButtonHandler
{
    /// <summary>Whether players are asked at all. They aren't in this build.</summary>
    const bool Enabled = false;
    const int MinimalRateForStore = 5, ChapterIndexToStartShowing = 0, LevelIndexToStartShowing = 4;
    const float FadeTime = 0.5f;

    int currentRate;

    /// <summary>Whether the player may be asked now: at most once a day, and never again after they have rated the game.</summary>
    public bool CanBeShown(int chapterIndex, int levelIndex) =>
        Enabled && !player.DataVo.WasRateUsButtonPressed && player.DataVo.LastShowRateUsPopupTime.AddDays(1) < Clock.Now;

    public static bool IsProperLevel(int chapterIndex, int levelIndex) =>
        chapterIndex > ChapterIndexToStartShowing || levelIndex >= LevelIndexToStartShowing;

    public override void Show()
    {
        base.Show();
        var view = View!;
        view.Transform.SetAsLastSibling();
        view.EnableButtonEffects();
        view.ButtonCrossClose.Clicked.Subscribe(_ => Close()).AddTo(TransientDisposables!);
        view.ButtonRate.Clicked.Subscribe(_ => Rate()).AddTo(TransientDisposables!);
        for (int i = 0; i < view.Stars.Count; i++)
        {
            int rate = i + 1;
            view.Stars[i].Button.Clicked.Subscribe(_ => Choose(rate)).AddTo(TransientDisposables!);
        }
        Choose(0);
        player.DataVo.LastShowRateUsPopupTime = Clock.Now;
        signalBus.Fire<SignalSaveGame>();
    }

    void Choose(int rate)
    {
        currentRate = rate;
        for (int i = 0; i < View!.Stars.Count; i++)
            View.Stars[i].SetAppearance(i < rate);
        View.ButtonRate.SceneObject.IsActive = rate > 0;
    }

    void Rate()
    {
        if (!View!.TakeAnswer())
            return;
        if (currentRate >= MinimalRateForStore)
            Application.OpenUrl(uiSettings.StoreListingLink);
        player.DataVo.WasRateUsButtonPressed = true;
        signalBus.Fire<SignalSaveGame>();
        Tell(currentRate);
        Hide();
    }

    void Close()
    {
        if (!View!.TakeAnswer())
            return;
        Tell(0);
        UiSounds.Play("popup_disappear");
        View.FadeOut(FadeTime, Hide);
    }

    void Tell(int stars) => events.AnalyticsEvent.SendCustomAnalyticsEvent(
        new(CustomEventName.RateUsButtonPressed, new() { [CustomEventParamsName.StarsNumber] = stars.ToString(CultureInfo.InvariantCulture) }));

    public bool OnBackButtonPressed()
    {
        Close();
        return true;
    }
}
