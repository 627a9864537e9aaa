using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Shows the state of the duel after a level: both players, with their scores counting up.</summary>
public sealed class UiViewPvPAvatarWin : UiViewCanvasGroup
{
    static readonly int PlayerWinParamHash = Animator.Id("PlayerWin");

    [Bound] Label playerNameText = null!, botNameText = null!;
    [Bound] Image playerAvatar = null!, botAvatar = null!;
    [Bound] Label playerScoreText = null!, botScoreText = null!;
    [Bound(Optional = true)] float scoreCounterChangeDuration = 3;
    [Bound] Image playerScoreSlider = null!, botScoreSlider = null!;
    [Bound(Optional = true)] float scoreSlidersMin = 0.3f, scoreSlidersMax = 0.7f;
    [Bound] Transform playerAvatarPanel = null!, botAvatarPanel = null!;
    [Bound] Animator animator = null!;
    [Bound(Optional = true)] float showDelay = 0.25f;

    public float ShowDelay => showDelay;

    public void SetPlayerName(string name) => playerNameText.Text = name;
    public void SetBotName(string name) => botNameText.Text = name;
    public void SetPlayerAvatar(Sprite? avatar) => playerAvatar.Sprite = avatar;
    public void SetBotAvatar(Sprite? avatar) => botAvatar.Sprite = avatar;
    public void SetPlayerKillCount(int count) => playerScoreText.Text = $"{count}";
    public void SetBotKillCount(int count) => botScoreText.Text = $"{count}";

    public void AnimateKillCount(bool playerOrBot, int startCount, int endCount)
    {
        var text = playerOrBot ? playerScoreText : botScoreText;
        Tweens.Int(startCount, endCount, scoreCounterChangeDuration, count => text.Text = $"{count}").TiedTo(this);
    }

    /// <summary>Sets which player is winning. That player is drawn in front.</summary>
    public void SetPlayerWinState(bool playerWin)
    {
        animator.SetBool(PlayerWinParamHash, playerWin);
        var (winner, loser) = playerWin ? (playerAvatarPanel, botAvatarPanel) : (botAvatarPanel, playerAvatarPanel);
        if (winner.SiblingIndex < loser.SiblingIndex)
            winner.SiblingIndex = loser.SiblingIndex;
    }

    /// <summary>Fills each player's bar with their share of the total score. Neither bar is ever empty.</summary>
    public void UpdateScoreSliders(int playerScore, int botScore, bool immediate)
    {
        var (player, bot) = DuelShares.Of(playerScore, botScore, scoreSlidersMin, scoreSlidersMax);
        Fill(playerScoreSlider, player, immediate);
        Fill(botScoreSlider, bot, immediate);
    }

    void Fill(Image slider, float share, bool immediate)
    {
        Tweens.Kill(slider);
        if (immediate)
            slider.FillAmount = share;
        else
            slider.FillTo(share, scoreCounterChangeDuration);
    }
}
