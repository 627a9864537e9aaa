using Brakkel.Modes;
using R3;

namespace Brakkel.UI;

/// <summary>Shows the score of the duel at the start of a level. Closes by itself, or earlier when the player presses.</summary>
public sealed class UiViewIngamePvPBriefPresenter(PvPService pvpService) : TransientUiPresenter<UiViewIngamePvPBrief.Factory, UiViewIngamePvPBrief>, IBackButtonHandler
{
    const float FadeTime = 0.4f;

    Action? onHideCallback;

    public void Show(Action? onHideCallback)
    {
        Show();
        this.onHideCallback = onHideCallback;
        var view = View!;
        view.BackgroundButton.Clicked.Subscribe(_ => HideSelf()).AddTo(TransientDisposables!);
        view.OnShowAnimationFinished.Subscribe(_ => Hide()).AddTo(TransientDisposables!);
        view.SetPlayerAvatar(pvpService.PlayerAvatar);
        view.SetBotAvatar(pvpService.BotAvatar);
        view.SetPlayerNickname(pvpService.PlayerNickname);
        view.SetBotNickname(pvpService.BotNickname);
        view.SetPlayerKillCount(pvpService.PlayerKillCount);
        view.SetBotKillCount(pvpService.BotKillCount);
    }

    /// <summary>Hides the view and lets the level go on.</summary>
    public override void Hide()
    {
        if (!IsShow())
            return;
        base.Hide();
        var goOn = onHideCallback;
        onHideCallback = null;
        goOn?.Invoke();
    }

    void HideSelf()
    {
        if (IsShow() && View!.TakeAnswer())
            View.FadeOut(FadeTime, Hide);
    }

    public bool OnBackButtonPressed()
    {
        HideSelf();
        return true;
    }
}
