using Brakkel.UI;
using R3;

namespace Brakkel.Gallery;

/// <summary>A window that stays in the scene. It pops up, and fades out when its cross or Escape is pressed.</summary>
abstract class SampleWindow<TView>(string close) : UiPresenter<TView>, IBackButtonHandler where TView : SampleView
{
    public override void Initialize()
    {
        var cross = View.Button(close);
        base.Initialize();
        cross.Clicked.Subscribe(_ => Close()).AddTo(Disposables);
        View.EnableButtonEffects();
        View.Hide();
    }

    public override void Show()
    {
        base.Show();
        View.FadeIn();
    }

    public bool OnBackButtonPressed()
    {
        Close();
        return true;
    }

    void Close()
    {
        if (View.TakeAnswer())
            View.FadeOut(0.16f, Hide);
    }
}

sealed class SettingsWindow() : SampleWindow<SampleSettings>("ButtonClose");
sealed class QuestsWindow() : SampleWindow<SampleQuests>("CloseButton");
sealed class BannerWindow() : SampleWindow<SampleBanner>("CloseButton");

/// <summary>A window that is created anew each time it opens.</summary>
sealed class RateWindow : TransientUiPresenter<SampleRate.Factory, SampleRate>, IBackButtonHandler
{
    public override void Show()
    {
        base.Show();
        View!.Button("ButtonCrossClose").Clicked.Subscribe(_ => Close()).AddTo(TransientDisposables!);
        View.Button("ButtonRate").Clicked.Subscribe(_ => Close()).AddTo(TransientDisposables!);
        View.EnableButtonEffects();
        View.FadeIn();
    }

    public bool OnBackButtonPressed()
    {
        Close();
        return true;
    }

    void Close()
    {
        if (View!.TakeAnswer())
            View.FadeOut(0.16f, Hide);
    }
}

/// <summary>The map, which lies below all windows.</summary>
sealed class MapScreen(UIManagerService windows, IPopupWindowController popups) : UiPresenter<SampleMap>
{
    public override void Initialize()
    {
        On("ButtonQuests", () => windows.Show<QuestsWindow>());
        On("PauseButton", () => windows.Show<SettingsWindow>());
        On("uiViewBattlePassMainMenuPanel", () => windows.Show<RateWindow>());
        On("ButtonBattle", () => popups.ShowPopupsUpgradeHero(84, 120, null, () => windows.Show<QuestsWindow>(), null));
        base.Initialize();
        View.EnableButtonEffects();
        Show();
    }

    void On(string button, Action call) => View.Button(button).Clicked.Subscribe(_ => call()).AddTo(Disposables);
}
