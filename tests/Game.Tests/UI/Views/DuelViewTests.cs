using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Tests.UI.Views;

public sealed class DuelViewTests : ScreenViewTest
{
    /// <summary>The score counts up for 3 seconds when it grows by at least 10.</summary>
    [Theory]
    [InlineData(12, true)]
    [InlineData(13, false)]
    public void Small_changes_of_the_score_show_at_once(int score, bool atOnce)
    {
        var duel = Show<UiViewPvPBattle>("duel");
        var text = duel.GetComponentsInChildren<Label>(includeInactive: true).First(static l => l.SceneObject.Name == "playerScoreText");
        duel.SetPlayerKillCount(3);
        duel.SetPlayerKillCount(score);
        Assert.Equal(atOnce, text.Text == $"{score}");
        GameLoop.Advance(3.1);
        Assert.Equal($"{score}", text.Text);
    }

    [Fact]
    public void What_happens_while_the_window_is_closed_is_shown_when_it_opens()
    {
        var duel = Show<UiViewPvPBattle>("duel");
        var text = duel.GetComponentsInChildren<Label>(includeInactive: true).First(static l => l.SceneObject.Name == "botScoreText");
        duel.SetBotKillCount(4);
        duel.Hide();
        duel.SetBotKillCount(5);
        Assert.Equal("4", text.Text);
        duel.Show(true);
        duel.SetBotKillCount(5);
        Assert.Equal("5", text.Text);
    }

    [Theory]
    [InlineData(0, 0, 0.5f, 0.5f)]
    [InlineData(10, 0, 0.7f, 0.3f)]
    [InlineData(6, 4, 0.6f, 0.4f)]
    public void No_bar_is_ever_empty(int player, int bot, float playerShare, float botShare)
    {
        var duel = Show<UiViewPvPBattle>("duel");
        duel.SetPlayerKillCount(player);
        duel.SetBotKillCount(bot);
        GameLoop.Advance(3.1);
        var bars = duel.GetComponentsInChildren<Slider>(includeInactive: true);
        Assert.Equal((playerShare, botShare), (Bar("playerScoreSlider"), Bar("botScoreSlider")));

        float Bar(string name) => MathF.Round(bars.First(b => b.SceneObject.Name == name).Value, 3);
    }

    /// <summary>An animator whose entry in the screen's file has further lines must also find the state machine of its name.</summary>
    [Fact]
    public void The_words_make_room_for_the_scores()
    {
        var duel = Show<UiViewPvPBattle>("duel");
        duel.MainAnimator.SetBool(Animator.Id("BetsMade"), true);
        GameLoop.Advance(0.1);
        Assert.Equal("bet", duel.MainAnimator.GetState().Name);
    }
}
