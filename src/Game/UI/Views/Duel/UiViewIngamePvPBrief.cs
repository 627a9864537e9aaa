using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>Shows the score of the duel for a moment at the start of a level.</summary>
public class UiViewIngamePvPBrief : UiViewCanvasGroup
{
    [Bound] Button backgroundButton = null!;
    [Bound] Image playerAvatarImage = null!, botAvatarImage = null!;
    [Bound] Label playerNickname = null!, botNickname = null!, playerKillCountText = null!, botKillCountText = null!;
    readonly Subject<Unit> onShowAnimationFinished = new();

    public Button BackgroundButton => backgroundButton;
    public Observable<Unit> OnShowAnimationFinished => onShowAnimationFinished;

    public void SetPlayerAvatar(Sprite? avatar) => playerAvatarImage.Sprite = avatar;
    public void SetBotAvatar(Sprite? avatar) => botAvatarImage.Sprite = avatar;
    public void SetPlayerNickname(string name) => playerNickname.Text = name;
    public void SetBotNickname(string name) => botNickname.Text = name;
    public void SetPlayerKillCount(int count) => playerKillCountText.Text = $"{count}";
    public void SetBotKillCount(int count) => botKillCountText.Text = $"{count}";

    /// <summary>Called by the animation clip at its end.</summary>
    public void ShowAnimationFinished() => onShowAnimationFinished.OnNext(Unit.Default);

    public sealed class Factory : ViewFactory<UiViewIngamePvPBrief>;
}
