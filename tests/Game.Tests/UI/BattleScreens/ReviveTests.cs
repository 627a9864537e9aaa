using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.UI;
using R3;

namespace Brakkel.Tests.UI;

public class ReviveTests : RunningBattleTest
{
    readonly UiViewRevivePresenter revive;
    readonly List<bool> answers = [];

    public ReviveTests()
    {
        revive = Get<UiViewRevivePresenter>();
        revive.ReviveBought.Subscribe(answers.Add);
        Player.SetCurrencyHard(0);
        revive.Show();
        GameLoop.Frame();
    }

    static float Seconds => DataHub.Instance.Heroes.ReviveDecisionSeconds;

    [Fact]
    public void Who_lets_the_seconds_run_out_gives_up()
    {
        GameLoop.Advance(Seconds - 0.5);
        Assert.Empty(answers);
        Assert.Equal("1", revive.View.Timer.Text);
        GameLoop.Advance(2 * Seconds);
        Assert.Equal([false], answers);
    }

    /// Also one that is given before the seconds begin to run.
    [Fact]
    public void There_is_one_answer()
    {
        Finger.Click(revive.View.Close);
        Finger.Tap(Key.Escape);
        GameLoop.Advance(2 * Seconds);
        Assert.Equal([false], answers);
    }

    [Fact]
    public void Each_revive_of_a_level_costs_more_than_the_last()
    {
        var heroes = DataHub.Instance.Heroes;
        Player.SetCurrencyHard(1000);
        Finger.Click(revive.View.BuyForHard);
        GameLoop.Advance(1);
        revive.Show();
        GameLoop.Frame();
        Finger.Click(revive.View.BuyForHard);
        GameLoop.Advance(2 * Seconds);
        Assert.Equal([true, true], answers);
        Assert.Equal(1000 - 2 * heroes.RevivePrice - heroes.RevivePriceIncrement, Player.CurrencyHard.Value);
    }

    /// Neither gems nor adverts are there.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_cannot_pay_is_told_so_and_gives_up(bool isAdvert)
    {
        Finger.Click(isAdvert ? revive.View.WatchAd : revive.View.BuyForHard);
        GameLoop.Advance(2 * Seconds);
        Assert.Empty(answers);
        Finger.Click(Shown<UIViewPopupError>()!.ButtonOk);
        GameLoop.Advance(1);
        Assert.Equal([false], answers);
        Assert.False(revive.IsShow());
    }
}
